import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

export interface ProgressBarProps {
  value: number;
  total: number;
  /** The word after the numbers. */
  info?: string;
  color?: string;
  bgColor?: string;
  barHeight?: number;
  showSummary?: boolean;
  /** A text key; without it, the word after the numbers. */
  accessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
  barContainerStyle?: StyleProp<ViewStyle>;
  summaryStyle?: StyleProp<TextStyle>;
}

/** A small share stays visible. */
const MIN_PERCENT = 1.5;

export function ProgressBar({
  value,
  total,
  info = i18nKeys.QK_HAS_READ,
  color = '#AAD6FF',
  bgColor = '#E0F0FF',
  barHeight = 12,
  showSummary = true,
  accessibilityLabel = info,
  containerStyle,
  barContainerStyle,
  summaryStyle,
}: ProgressBarProps) {
  const translate = useTranslate();
  const share = total === 0 ? 0 : (value * 100) / total;
  const percent = share && Math.max(share, MIN_PERCENT);
  return (
    <View style={[styles.row, containerStyle]}>
      <View
        accessible
        accessibilityLabel={translate(accessibilityLabel)}
        accessibilityRole="progressbar"
        aria-valuemin={0}
        aria-valuemax={total}
        aria-valuenow={value}
        style={[
          styles.track,
          { height: barHeight, borderRadius: barHeight / 2, backgroundColor: bgColor },
          barContainerStyle,
        ]}
      >
        {percent !== 0 && <View style={{ width: `${percent}%`, backgroundColor: color }} />}
      </View>
      {showSummary && (
        <Text prefix={`${value}/${total}`} space=" " style={[styles.summary, summaryStyle]}>
          {info}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  track: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  summary: { marginLeft: 10, fontSize: font.size.xxs, color: colors.text.third },
});
