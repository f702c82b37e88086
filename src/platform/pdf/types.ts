import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What the message of a failure holds, whatever the platform. */
export const pdfFailures = {
  /** The file did not arrive. */
  download: 'DownloadFailed:',
  /** The file is damaged, or no PDF. */
  load: 'Load pdf failed.',
  /** There is no password, or it is wrong. */
  password: 'Password required or incorrect password.',
  canceled: 'canceled',
  /** The file is there, but the device cannot run what shows documents. */
  viewer: 'No viewer.',
};

export interface PdfEvents {
  /** Pages count from 1. */
  onPageChange: (page: number, pageCount: number) => void;
  onPressLink: (url: string) => void;
}

/** One visit of a document: to load it again, give the view another `key`. */
export interface PdfProps extends PdfEvents {
  uri: string;
  /** Whether a copy that the device has kept will do. */
  cache: boolean;
  /** Another one opens the document again. */
  password?: string;
  /** Drawn until the document is there. */
  loading: ReactElement;
  onError: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
}

export interface PdfControls {
  /** The document on show. */
  props(): PdfProps;
}
