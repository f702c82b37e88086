import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';
import { colors } from '@/components/tokens';

/** Comes up from the lower edge while the backdrop behind it only darkens. */
export function RisingSheet({ children }: { children: ReactNode }) {
  const { height } = useWindowDimensions();
  const [shift] = useState(() => new Animated.Value(height));

  useEffect(() => {
    const rise = Animated.timing(shift, {
      toValue: 0,
      duration: 280,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    rise.start();
    return () => rise.stop();
  }, [shift]);

  return (
    <Animated.View style={[styles.sheet, { transform: [{ translateY: shift }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // As high as its content where the place leaves it open.
  sheet: {
    flexGrow: 1,
    flexShrink: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: colors.background.primary,
  },
});
