import SystemPdf from 'react-native-pdf';
import { pdfFailures, type PdfProps } from './types';

/** The systems word a lost connection in their own language; the viewer's few messages are known. */
function nameFailure({ message }: Error): string {
  if (/password/i.test(message)) return pdfFailures.password;
  if (/cancel/i.test(message)) return pdfFailures.canceled;
  if (/load pdf failed|cannot create document/i.test(message)) return pdfFailures.load;
  return pdfFailures.download;
}

export function Pdf({ uri, cache, loading, onPageChange, onError, ...props }: PdfProps) {
  return (
    <SystemPdf
      {...props}
      source={{ uri, cache }}
      trustAllCerts={false}
      fitPolicy={0}
      maxScale={5}
      renderActivityIndicator={() => loading}
      onLoadComplete={(pageCount) => onPageChange(1, pageCount)}
      onPageChanged={onPageChange}
      onError={(error) => onError(new Error(nameFailure(error)))}
    />
  );
}
