import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { BusTag } from '@/core/records/leave';
import { i18nKeys } from '@/i18n';

interface HeaderProps {
  direction?: BusTag;
  /** The badge follows the round corner of the first row. */
  isFirst: boolean;
}

/** The badge of a kid that has been recorded. */
export const Header = ({ direction, isFirst }: HeaderProps) => (
  <View style={[styles.badge, isFirst && styles.first]}>
    <Text style={styles.text}>
      {direction === BusTag.Go
        ? i18nKeys.BUS_TOUKOUENN_DONE_GO_SCHOOL
        : i18nKeys.BUS_TOUKOUENN_DONE_LEAVE_SCHOOL}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    width: 60,
    paddingVertical: 2,
    borderBottomLeftRadius: 8,
    backgroundColor: colors.background.primaryBlue,
  },
  first: { borderTopRightRadius: 8 },
  text: { color: colors.text.inverse, fontSize: font.size.xs, fontWeight: font.weight.bold },
});
