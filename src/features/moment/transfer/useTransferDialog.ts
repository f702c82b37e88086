import { useRef, useState } from 'react';

export type RunTransfer = <Result>(
  send: (onProgress: (percent: number) => void) => Promise<Result>,
  onCancel: () => void,
) => Promise<Result>;

/** Shows how far the photos or the video of a moment are, and lets the user stop them. */
export function useTransferDialog() {
  const [show, setShow] = useState(false);
  const [percent, setPercent] = useState(0);
  const stop = useRef<() => void>(undefined);

  const run: RunTransfer = async (send, onCancel) => {
    stop.current = onCancel;
    setPercent(0);
    setShow(true);
    try {
      return await send(setPercent);
    } finally {
      setShow(false);
    }
  };

  return { run, dialog: { show, setShow, percent, onCancel: () => stop.current?.() } };
}
