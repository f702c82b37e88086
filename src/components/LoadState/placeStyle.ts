import { StyleSheet } from 'react-native';

export const { placeStyle } = StyleSheet.create({
  placeStyle: { alignItems: 'center', gap: 16, paddingHorizontal: 30, paddingVertical: 60 },
});
