import { colors } from '@/components/tokens';

/** Of a solid button that takes something away. */
export const deleteTheme = { backgroundColor: colors.background.delete };
/** Of a solid button that gives up, beside the one that goes on. */
export const cancelTheme = { backgroundColor: colors.background.darkenGrey };
