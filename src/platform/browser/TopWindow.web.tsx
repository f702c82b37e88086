import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  type CSSProperties,
  type PropsWithChildren,
} from 'react';
import { onCloseRequest } from '../backKey';
import { colors } from './colors';
import { coverDoubleTap } from './coverDoubleTap';

type TopWindowProps = PropsWithChildren<{
  role: 'alertdialog' | 'dialog';
  align: 'center' | 'end';
  label?: string;
  labelledBy?: string;
  describedBy?: string;
  /** Called for the escape key and for a press outside. */
  onClose?: () => void;
  /** Without the dimmed backdrop and its margin. */
  isBare?: boolean;
}>;

/**
 * A window above everything else on the page. The browser keeps the focus inside and returns it at
 * the end; the rest of the page takes no input meanwhile.
 */
export function TopWindow({
  role,
  align,
  label,
  labelledBy,
  describedBy,
  onClose,
  isBare = false,
  children,
}: TopWindowProps) {
  const dialog = useRef<HTMLDialogElement>(null);

  // A layout effect, since only a window that is still on the page can return the focus.
  useLayoutEffect(() => {
    const shown = dialog.current;
    shown?.showModal();
    shown?.animate({ opacity: [0, 1] }, 150);
    return () => {
      shown?.close();
      coverDoubleTap();
    };
  }, []);

  const close = useEffectEvent(() => onClose?.());
  useEffect(() => onCloseRequest(close), []);

  return (
    <dialog
      ref={dialog}
      role={role}
      aria-modal
      aria-label={label}
      aria-labelledby={labelledBy}
      aria-describedby={describedBy}
      closedby="none"
      style={{ ...page, ...(isBare && bare), justifyContent: align }}
      onClick={(event) => {
        if (event.target === event.currentTarget) onClose?.();
      }}
    >
      {children}
    </dialog>
  );
}

const page: CSSProperties = {
  position: 'fixed',
  inset: 0,
  boxSizing: 'border-box',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 16,
  border: 0,
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  backgroundColor: colors.backdrop,
  // Even lines that break between Japanese phrases; the texts inherit both.
  textWrapStyle: 'balance',
  wordBreak: 'auto-phrase',
};

const bare: CSSProperties = { padding: 0, overflow: 'hidden', backgroundColor: 'transparent' };
