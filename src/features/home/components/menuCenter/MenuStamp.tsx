import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { colors } from '@/components/tokens';

/** Tells that a press hides the menu, or shows it. */
export const MenuStamp = ({ isVisible }: { isVisible: boolean }) => (
  <View style={styles.circle}>
    <Icon
      name={isVisible ? 'zt-minus' : 'zt-plus'}
      color={isVisible ? '#B9B9B9' : '#61AAED'}
      size={SIZE - 8}
    />
  </View>
);

const SIZE = 20;

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.line.primary,
    borderRadius: SIZE / 2,
    backgroundColor: colors.background.primary,
  },
});
