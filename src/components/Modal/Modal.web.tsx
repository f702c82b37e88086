import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
} from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import { onCloseRequest } from '@/platform/backKey';
import { coverDoubleTap } from '@/platform/browser/coverDoubleTap';
import { CONTROLS } from '@/platform/browser/takeFocus';
import type { ModalProps } from './types';
import { useIsOnShow } from './useIsOnShow';

/** As on phones: dialogs that follow one another count on it. */
const DURATION = 200;
const LESS_MOTION = '(prefers-reduced-motion: reduce)';
const HEADINGS = 'h1, h2, h3, [role=heading]';

const motions: Record<NonNullable<ModalProps['animationType']>, PropertyIndexedKeyframes> = {
  none: {},
  fade: { opacity: [0, 1] },
  slide: { transform: ['translateY(100%)', 'none'] },
};

/**
 * A window of the browser's own, which lies above whatever was opened before it, keeps the focus inside
 * and gives it back.
 */
export function Modal({ visible = false, ...props }: ModalProps) {
  const isOnShow = useIsOnShow();
  const [isDrawn, setIsDrawn] = useState(false);
  if (visible && !isDrawn) setIsDrawn(true);
  if (!isDrawn) return null;
  return createPortal(
    <Window
      {...props}
      isOpen={visible === true && isOnShow}
      isWaiting={visible === true && !isOnShow}
      onGone={() => setIsDrawn(false)}
    />,
    document.body,
  );
}

type WindowProps = Omit<ModalProps, 'visible'> & {
  isOpen: boolean;
  /** Out of sight for a while, with what it holds. */
  isWaiting: boolean;
  onGone: () => void;
};

function Window({
  isOpen,
  isWaiting,
  onGone,
  onShow,
  onDismiss,
  onRequestClose,
  animationType = 'none',
  transparent = false,
  accessibilityLabel,
  testID,
  children,
}: WindowProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const reportShown = useEffectEvent(() => onShow?.());
  const requestClose = useEffectEvent(() => onRequestClose?.());
  const reportGone = useEffectEvent(() => {
    onGone();
    onDismiss?.();
  });

  // A layout effect, since only a window that is still on the page can return the focus.
  useLayoutEffect(() => {
    const shown = dialog.current;
    if (!shown || !isOpen) return undefined;
    shown.showModal();
    // The browser begins with whatever a press can focus, and the tab key never reaches some of that.
    if (shown.querySelector(':focus[tabindex="-1"]')) {
      shown.querySelector<HTMLElement>(CONTROLS)?.focus();
    }
    const label = shown.getAttribute('aria-label') ?? shown.querySelector(HEADINGS)?.textContent;
    if (label) shown.setAttribute('aria-label', label);
    return () => {
      shown.close();
      coverDoubleTap();
    };
  }, [isOpen]);

  useEffect(() => {
    if (isWaiting) return undefined;
    const isStill = animationType === 'none' || matchMedia(LESS_MOTION).matches;
    const duration = isStill ? 0 : DURATION;
    const motion = dialog.current?.animate(motions[animationType], {
      duration,
      easing: 'ease-out',
      ...(!isOpen && { direction: 'reverse', fill: 'forwards' }),
    });
    if (isOpen) {
      reportShown();
      const stop = onCloseRequest(requestClose);
      return () => {
        stop();
        motion?.cancel();
      };
    }
    const timer = setTimeout(reportGone, duration);
    return () => {
      clearTimeout(timer);
      motion?.cancel();
    };
  }, [isOpen, isWaiting, animationType]);

  return (
    <dialog
      // What is inert is still read by those who look for roles.
      aria-hidden={!isOpen}
      aria-label={accessibilityLabel}
      closedby="none"
      data-testid={testID}
      // On its way out it is only a picture, and what lies below can be used already.
      inert={!isOpen}
      ref={dialog}
      style={{
        ...page,
        ...(!transparent && filled),
        ...(!isOpen && leaving),
        ...(isWaiting && hidden),
      }}
    >
      <View style={styles.content}>{children}</View>
    </dialog>
  );
}

const page: CSSProperties = {
  position: 'fixed',
  inset: 0,
  boxSizing: 'border-box',
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 0,
  // Hidden, it would still scroll to a focused button while the sheet rises.
  overflow: 'clip',
  backgroundColor: 'transparent',
};
const filled: CSSProperties = { backgroundColor: 'white' };
const hidden: CSSProperties = { display: 'none' };
const leaving: CSSProperties = { zIndex: 9999, pointerEvents: 'none' };

const styles = StyleSheet.create({ content: { flex: 1 } });
