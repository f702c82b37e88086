import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { appName, fullVersion, version } from '@/core/appInfo';
import { CurrentConfig } from '@/core/config';
import { useNavigation } from '@/core/navigation';
import { openLink } from '@/core/openLink';
import { i18nKeys } from '@/i18n';
import { SettingItem } from '../components/SettingItem';
import { helpCentreHome } from '../helpCentre';

const { ACCOUNT_SITE, BUILD_NUMBER, GIT_HASH, RIGHTS_NOTICE, SERVER_NAME } = CurrentConfig;
const buildDetails = `${fullVersion}\n${SERVER_NAME}(${BUILD_NUMBER})\n${GIT_HASH}`;

export function AboutUs() {
  const navigation = useNavigation();
  const [hasDetails, setHasDetails] = useState(false);
  const rows = [
    { title: i18nKeys.USER_PROTOCOL, open: () => openLink(`${ACCOUNT_SITE}/signup-protocol`) },
    { title: i18nKeys.USER_HELP_AND_FEEDBACK, open: () => openLink(helpCentreHome) },
    { title: i18nKeys.USER_LICENSE, open: () => navigation.navigate('license') },
  ];
  return (
    <Page contentStyle={styles.content} title={i18nKeys.USER_ABOUT_US}>
      <Image aria-hidden source={require('~assets/img/qkt_logo.png')} style={styles.logo} />
      <View style={styles.titleBlock}>
        {/* For the service's support: a long press tells which build this is. */}
        <Pressable
          accessible={false}
          onLongPress={() => setHasDetails(!hasDetails)}
          tabIndex={-1}
          style={styles.version}
        >
          <Text accessibilityRole="header" selectable={false} style={styles.title}>
            {`${appName} ${version}`}
          </Text>
        </Pressable>
        {hasDetails && (
          <Text onPress={() => setHasDetails(false)} style={styles.details}>
            {buildDetails}
          </Text>
        )}
      </View>
      <View style={styles.rows}>
        {rows.map(({ title, open }, index) => (
          <SettingItem
            key={title}
            isFirst={index === 0}
            isLast={index + 1 === rows.length}
            onPress={open}
            rightIcon="zt-details"
            titleElement={title}
          />
        ))}
      </View>
      <Text numberOfLines={1} variant="note" style={styles.notice}>
        {RIGHTS_NOTICE}
      </Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 0, padding: 14, paddingBottom: 40 },
  logo: { width: 145, height: 145 },
  titleBlock: { alignItems: 'center', marginTop: 5, marginBottom: 45 },
  version: { cursor: 'auto' },
  title: { fontSize: font.size.xl, fontWeight: font.weight.bold },
  details: { padding: 10, lineHeight: font.size.m * 1.6, textAlign: 'center' },
  rows: { width: '100%' },
  notice: { marginTop: 'auto', paddingTop: 24 },
});
