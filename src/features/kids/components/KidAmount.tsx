import { StyleSheet, View } from 'react-native';
import type { SelectedCoc } from '@/components/selectors/ClassSelector';
import { LabelledText, Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

function getPlace(coc: SelectedCoc): string {
  if (coc.type === 'class') return `${coc.class.grade?.name ?? ''} ${coc.class.name}`;
  if (coc.type === 'club') return `${coc.club.courseType?.name ?? ''} ${coc.club.name}`;
  return i18nKeys.QK_ALL;
}

export function KidAmount({ coc, kidAmount }: { coc: SelectedCoc; kidAmount: number }) {
  const translate = useTranslate();
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.place}>
        {getPlace(coc)}
      </Text>
      <LabelledText
        label={i18nKeys.KID_SUM}
        style={styles.amount}
        value={`${kidAmount} ${translate(i18nKeys.KID_COUNT_UNIT)}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 12,
  },
  place: { flexShrink: 1, color: colors.text.secondary },
  amount: { flexShrink: 0, color: colors.text.secondary },
});
