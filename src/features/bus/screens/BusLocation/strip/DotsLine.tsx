import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/components/tokens';
import { STATION_VIEW_WIDTH } from './sizes';

interface DotsLineProps {
  dotGap?: number;
  dotDiameter?: number;
  centerDotDiameter?: number;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A piece of the road with its station in the middle; the pieces of neighbours join. */
export function DotsLine({
  dotGap = 2,
  dotDiameter = 2,
  centerDotDiameter = 8,
  backgroundColor = colors.icon.primary,
  containerStyle,
}: DotsLineProps) {
  const room = STATION_VIEW_WIDTH - centerDotDiameter - 2 * dotDiameter;
  const count = Math.ceil(Math.ceil(room / (dotGap + dotDiameter)) / 2);
  const dot = (diameter: number): ViewStyle => ({
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    borderWidth: 1,
    borderColor: backgroundColor,
    backgroundColor,
  });
  const drawSide = (gap: ViewStyle) =>
    Array.from({ length: count }, (_, index) => (
      <View key={index} style={[dot(dotDiameter), gap]} />
    ));
  return (
    <View style={[styles.line, containerStyle]}>
      {drawSide({ marginRight: dotGap })}
      <View style={dot(centerDotDiameter)} />
      {drawSide({ marginLeft: dotGap })}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 16,
    paddingHorizontal: 1,
  },
});
