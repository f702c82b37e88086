import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import type { PunchQrCodeRecord } from '@/features/station';

interface QrCodeHolder {
  qrCode: PunchQrCodeRecord | undefined;
  setQrCode: (qrCode: PunchQrCodeRecord | undefined) => void;
}

const PunchQrCodeContext = createContext<QrCodeHolder>({
  qrCode: undefined,
  setQrCode: () => undefined,
});

/** Holds one code for the whole kiosk, so that it outlives a switch to the manual search. */
export function PunchQrCodeProvider({ children }: PropsWithChildren) {
  const [qrCode, setQrCode] = useState<PunchQrCodeRecord>();
  return <PunchQrCodeContext value={{ qrCode, setQrCode }}>{children}</PunchQrCodeContext>;
}

export const useQrCodeHolder = () => useContext(PunchQrCodeContext);
