/*
 * Draws a moment as a panel: first its receivers, then its media, remark and date. A draft gets a
 * receiver row that unfolds at a press, a sent moment a title line. The panel also settles the
 * width for its content, because the slider inside needs a number to size its pages.
 */
import { StyleSheet, View } from 'react-native';
import { useColumnWidth } from '@/components/SideBySide';
import { Text } from '@/components/Text';
import { colors, column, font } from '@/components/tokens';
import { useIsWide } from '@/components/useIsWide';
import { useOrientationChange } from '@/core/hooks';
import { useTranslate } from '@/i18n';
import { MOMENT_DETAIL_PANEL_PADDING_HORIZONTAL } from '../../constants';
import { getMomentReceiverBrief } from '../../moments';
import type { MomentRecord } from '../../types';
import { MomentDetailListHeader } from './MomentDetailListHeader';
import { ReceiverInDraft } from './ReceiverInDraft';

/** The moment itself, and to whom it went. */
export function MomentPanel({ moment }: { moment: MomentRecord }) {
  const isWide = useIsWide();
  // Beside the list of those who have seen it.
  const width = useColumnWidth();
  // The width falls back in order: the column, then on a wide screen the page's maximum less both
  // margins (800 would leave 768), then the window. The margins come off because the alone style
  // adds them when a wide panel has no column width.
  const window = useOrientationChange();
  return (
    <View style={[styles.panel, isWide && styles.card, isWide && !width && styles.alone]}>
      {moment.isDraft ? <ReceiverInDraft moment={moment} /> : <ReceiverBrief moment={moment} />}
      <MomentDetailListHeader
        moment={moment}
        width={width ?? (isWide ? column.page.maxWidth - 2 * MARGIN : window.width)}
      />
    </View>
  );
}

function ReceiverBrief({ moment }: { moment: MomentRecord }) {
  const translate = useTranslate();
  return (
    <Text style={styles.brief} variant="title">
      {getMomentReceiverBrief(moment, translate)}
    </Text>
  );
}

/** Of the only card on a wide screen. */
const MARGIN = 16;

const styles = StyleSheet.create({
  panel: {
    gap: 12,
    paddingHorizontal: MOMENT_DETAIL_PANEL_PADDING_HORIZONTAL,
    paddingVertical: 12,
    backgroundColor: colors.background.primary,
  },
  card: { marginBottom: 16, borderRadius: 10 },
  alone: { marginTop: MARGIN, marginHorizontal: MARGIN },
  brief: { lineHeight: font.size.l * 1.5 },
});
