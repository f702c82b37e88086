import { StyleSheet } from 'react-native';
import { FieldGroup } from '@/components/Card';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { getClassTexts } from '../getClassTexts';

/** The class of a kid in the work year, and all clubs. */
export function KidClassesDetail() {
  const { kid, year } = useRouteParams<'kidClassesDetail'>();
  const translate = useTranslate();
  const lines = getClassTexts(kid, year);
  return (
    <Page title={`${translate(i18nKeys.KID_TITLE_CLASS_INFO)}(${kid.name})`}>
      {lines.length > 0 && (
        <FieldGroup>
          {lines.map((line, index) => (
            <Text key={index} style={styles.line}>
              {line}
            </Text>
          ))}
        </FieldGroup>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  line: {
    marginLeft: 15,
    paddingRight: 15,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
});
