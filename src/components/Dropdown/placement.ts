import type { ViewStyle } from 'react-native';
import type { AnchorLayout } from './types';

const MIN_WIDTH = 80;

/**
 * The part of the window that the panel may fill, and the corner of it where the panel sits: right
 * next to the anchor, on the side with more room.
 */
export function placePanel(
  anchor: AnchorLayout,
  window: { width: number; height: number },
): { room: ViewStyle; panel: ViewStyle } {
  const isAbove = anchor.y > window.height / 2;
  const isRightAligned = anchor.x > window.width / 2;
  // The device may have been turned since the anchor was measured.
  const right = Math.min(anchor.x + anchor.width, window.width);
  const roomWidth = isRightAligned ? right : window.width - anchor.x;
  return {
    room: {
      ...(isAbove
        ? { top: 0, height: anchor.y, justifyContent: 'flex-end' }
        : { top: anchor.y + anchor.height, bottom: 0, justifyContent: 'flex-start' }),
      ...(isRightAligned
        ? { left: 0, alignItems: 'flex-end' }
        : { left: anchor.x, alignItems: 'flex-start' }),
      width: roomWidth,
    },
    panel: { maxHeight: '100%', maxWidth: '100%', minWidth: Math.min(roomWidth, MIN_WIDTH) },
  };
}
