import { Layout } from '@/components/tokens';

export const SCREEN_HEADER_HEIGHT = 44;
/** A small phone has room for the title or for equal sides. */
export const SCREEN_HEADER_SIDE_WIDTH = Layout.isSmallDevice ? 48 : 78;
