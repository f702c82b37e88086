import { View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { placeStyle } from './placeStyle';

/** Stands in place of data that are on their way. */
export function Loading() {
  const translate = useTranslate();
  return (
    <View accessibilityLabel={translate(i18nKeys.QK_LOADING)} role="status" style={placeStyle}>
      <ActivityIndicator color={colors.ui.primary} size="large" />
    </View>
  );
}
