import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Page } from '@/components/Page';
import { colors, font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { langSlice, useDispatch } from '@/core/store';
import { AppLang, AppLangKey, i18nKeys, useLang } from '@/i18n';
import { SettingItem } from '../components/SettingItem';

const languages = [AppLang.JP, AppLang.EN];

export function LanguageSetting() {
  const current = useLang();
  const dispatch = useDispatch();
  const navigation = useNavigation();

  function choose(lang: string) {
    dispatch(langSlice.actions.set(lang));
    navigation.goBack();
  }
  return (
    <Page contentStyle={styles.page} title={i18nKeys.QK_APP_LANGUAGE}>
      <View role="radiogroup">
        {languages.map((lang, index) => (
          <SettingItem
            key={lang}
            accessibilityRole="radio"
            aria-checked={lang === current}
            isFirst={index === 0}
            isLast={index + 1 === languages.length}
            onPress={() => choose(lang)}
            rightElement={
              lang === current && (
                <Icon name="zp-checkmark-outline" size={font.size.xl} color={colors.ui.primary} />
              )
            }
            titleElement={AppLangKey[lang]}
          />
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { padding: 14 } });
