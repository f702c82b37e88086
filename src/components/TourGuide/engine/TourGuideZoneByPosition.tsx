import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TourGuideZone, type TourGuideZoneProps } from './TourGuideZone';

type Position = Pick<ViewStyle, 'width' | 'height' | 'top' | 'left' | 'right' | 'bottom'>;

export interface TourGuideZoneByPositionProps
  extends
    Position,
    Pick<
      TourGuideZoneProps,
      | 'zone'
      | 'tourKey'
      | 'active'
      | 'text'
      | 'shape'
      | 'keepTooltipPosition'
      | 'tooltipBottomOffset'
      | 'borderRadiusObject'
    > {
  containerStyle?: StyleProp<ViewStyle>;
}

/** A step for a part of its parent that is no control. */
export function TourGuideZoneByPosition({
  active = false,
  width,
  height,
  top,
  left,
  right,
  bottom,
  containerStyle,
  ...zone
}: TourGuideZoneByPositionProps) {
  if (!active) return null;
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, containerStyle]}>
      <TourGuideZone {...zone} style={[styles.zone, { width, height, top, left, right, bottom }]} />
    </View>
  );
}

const styles = StyleSheet.create({ zone: { position: 'absolute' } });
