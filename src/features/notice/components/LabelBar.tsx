import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { COLOR_MAPPING, type ColorName, colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { useNoticeLabelMap } from '../noticeLabels';
import { NoticeImportance } from '../types';

export const Urgent = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <Text style={[styles.urgent, style]}>{i18nKeys.QK_URGENT}</Text>
);

interface LabelProps {
  name: string;
  color: ColorName;
  marginLeft?: number;
}

/** As many letters as every label shows, even beside a long one. */
const SHORT = 6;

export const Label = ({ name, color, marginLeft = 0 }: LabelProps) => (
  <View
    style={[
      styles.label,
      name.length > SHORT && styles.long,
      { marginLeft, backgroundColor: COLOR_MAPPING[color] },
    ]}
  >
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </View>
);

interface LabelBarProps {
  importance?: NoticeImportance;
  labelIds?: readonly number[] | null;
  style?: StyleProp<ViewStyle>;
}

/** What a notice is about, in one line. */
export function LabelBar({ importance, labelIds, style }: LabelBarProps) {
  const known = useNoticeLabelMap();
  const labels = [...new Set(labelIds)].flatMap((id) => known.get(id) ?? []);
  const isUrgent = importance === NoticeImportance.Urgent;
  return (
    <View style={[styles.bar, style]}>
      {isUrgent && <Urgent style={labels.length > 0 && styles.beforeLabels} />}
      {labels.map(({ id, name, color }, index) => (
        <Label key={id} color={color} marginLeft={index > 0 ? 5 : 0} name={name} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  urgent: { color: colors.text.primaryRed, fontWeight: font.weight.bold },
  beforeLabels: { marginRight: 8 },
  label: { flexShrink: 0, paddingHorizontal: 10, paddingVertical: 2, borderRadius: 15 },
  long: { flexShrink: 1, minWidth: SHORT * font.size.xs + 20 },
  name: { color: colors.text.inverse, fontSize: font.size.xs },
});
