import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

export interface RatioSegment {
  ratio: number;
  /** Text key of its name in the legend. */
  explain: string;
  color: string;
}

interface PartProps {
  segments: readonly RatioSegment[];
  /** Text key written after each number. */
  unit?: string;
  textStyle?: StyleProp<TextStyle>;
}

interface SegmentProps extends PartProps {
  /** Text key written before the total; an empty one leaves the total out. */
  summary?: string;
  barHeight?: number;
}

interface LegendProps extends PartProps {
  iconSize?: number;
}

export interface RatioBarProps extends SegmentProps, LegendProps {
  containerStyle?: StyleProp<ViewStyle>;
}

/** How a total splits into parts: a coloured bar with the total, above a legend. */
export const RatioBar = ({
  summary,
  barHeight,
  iconSize,
  containerStyle,
  ...props
}: RatioBarProps) => (
  <View style={containerStyle}>
    <Segment summary={summary} barHeight={barHeight} {...props} />
    <Legend iconSize={iconSize} {...props} />
  </View>
);

/** Keeps a part in sight that is too small to be seen. */
const MIN_PERCENT = 1.5;

export function Segment({
  segments,
  summary = i18nKeys.QK_STATISTICS_TOTAL,
  barHeight = 12,
  unit,
  textStyle,
}: SegmentProps) {
  const total = segments.reduce((sum, { ratio }) => sum + ratio, 0);
  return (
    <View style={styles.segment}>
      <View style={[styles.bar, { height: barHeight, borderRadius: barHeight / 2 }]}>
        {segments.map(
          ({ ratio, color }, index) =>
            ratio > 0 && (
              <View
                key={index}
                style={{
                  width: total ? `${Math.max((ratio * 100) / total, MIN_PERCENT)}%` : 0,
                  backgroundColor: color,
                }}
              />
            ),
        )}
      </View>
      {!!summary && (
        <Text prefix={summary} suffix={unit} space=" " style={[styles.total, textStyle]}>
          {total}
        </Text>
      )}
    </View>
  );
}

export const Legend = ({ segments, unit, textStyle, iconSize = 10 }: LegendProps) => (
  <View style={styles.legend}>
    {segments.map(({ ratio, explain, color }, index) => (
      <View key={index} style={styles.entry}>
        <View style={{ width: iconSize, height: iconSize, backgroundColor: color }} />
        <Text prefix={explain} suffix={unit} space=" " style={[styles.explain, textStyle]}>
          {ratio}
        </Text>
      </View>
    ))}
  </View>
);

const text = { color: colors.text.primary, fontSize: font.size.xs };

const styles = StyleSheet.create({
  segment: { flexDirection: 'row', alignItems: 'center', marginBottom: 5 },
  bar: {
    flex: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    backgroundColor: colors.background.lightGrey,
  },
  total: { marginLeft: 10, ...text },
  legend: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: { flexDirection: 'row', alignItems: 'center', marginRight: 15, paddingVertical: 1 },
  explain: { marginLeft: 5, flexShrink: 1, ...text },
});
