import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { SharedLoader } from './SharedLoader';

interface StationMoveBarProps {
  /** -1 while no station is selected. */
  currentIndex: number;
  stationCount: number;
  mapReadied: boolean;
  onMoveLeft: () => void;
  onMoveRight: () => void;
  textColor?: string;
}

export const StationMoveBar = ({
  currentIndex,
  stationCount,
  mapReadied,
  onMoveLeft,
  onMoveRight,
  textColor = colors.text.primaryBlue,
}: StationMoveBarProps) => (
  <View style={styles.bar}>
    <Move
      color={textColor}
      disabled={currentIndex < 1}
      onPress={onMoveLeft}
      prefix="＜ "
      title={i18nKeys.GUIDE_PREVIOUS}
    />
    <SharedLoader mapReadied={mapReadied} />
    <Move
      color={textColor}
      disabled={currentIndex > stationCount - 2}
      onPress={onMoveRight}
      suffix=" ＞"
      title={i18nKeys.GUIDE_NEXT}
    />
  </View>
);

interface MoveProps {
  title: string;
  color: string;
  disabled: boolean;
  onPress: () => void;
  prefix?: string;
  suffix?: string;
}

const Move = ({ title, color, disabled, onPress, prefix, suffix }: MoveProps) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.move, !!suffix && styles.right, pressed && styles.pressed]}
  >
    <Text
      numberOfLines={1}
      prefix={prefix}
      style={[styles.text, { color: disabled ? colors.text.disabled : color }]}
      suffix={suffix}
    >
      {title}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  move: { flexGrow: 1, flexBasis: 0, minWidth: 'auto', justifyContent: 'center', minHeight: 40 },
  right: { alignItems: 'flex-end' },
  pressed: { opacity: 0.5 },
  text: { fontSize: font.size.l, lineHeight: 24, fontWeight: font.weight.bold },
});
