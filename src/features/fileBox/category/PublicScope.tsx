/*
 * Writes who sees a category, in the words that getScope builds from the scope, the work year and
 * the translated word for a year. That text can have several lines, of which only the first shows
 * unless isEllipsis is false.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { useInstitutionYear } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { getScope, type Scope } from './getScope';

interface PublicScopeProps extends Scope {
  hidePrefix?: boolean;
  isEllipsis?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Props not named here are collected into the scope, so a new display prop has to be named too.
 */
export function PublicScope({
  hidePrefix = false,
  isEllipsis = true,
  containerStyle,
  textStyle,
  ...scope
}: PublicScopeProps) {
  const translate = useTranslate();
  const { workYear } = useInstitutionYear();
  const prefix = `${translate(i18nKeys.QK_FILE_BOX_CATEGORY_STATUS_PUBLIC_SCOPE)}：`;
  return (
    <View style={containerStyle}>
      <Text
        numberOfLines={isEllipsis ? 1 : undefined}
        prefix={hidePrefix ? '' : prefix}
        style={textStyle}
      >
        {getScope(scope, workYear, translate(i18nKeys.QK_WORK_YEAR))}
      </Text>
    </View>
  );
}
