/*
 * Wraps its children in a rounded box with a shadow. It pads only the sides; vertical space is
 * left to the rows inside.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { shadow } from '@/components/shadow';
import { colors } from '@/components/tokens';

export const Card = ({ children }: PropsWithChildren) => (
  <View style={[styles.card, shadow]}>{children}</View>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: 15, borderRadius: 10, backgroundColor: colors.background.primary },
});
