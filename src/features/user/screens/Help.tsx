import { StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { Page } from '@/components/Page';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { SettingItem } from '../components/SettingItem';
import { helpCentreHome } from '../helpCentre';
import { useOpenHelp } from '../mutations';
import { useFrequentQuestions } from '../queries';

/** Frequent questions, and the way into the help centre. */
export function Help() {
  const query = useFrequentQuestions();
  const { mutate: openHelp, isLoading } = useOpenHelp();
  return (
    <Page
      footer={
        <View style={styles.footer}>
          <MainButton
            containerStyle={styles.button}
            iconComponent={
              <View style={styles.arrows}>
                <Arrow />
                <Arrow />
              </View>
            }
            iconRight
            onPress={() => openHelp(helpCentreHome)}
            title={i18nKeys.USER_MORE_QA}
            titleStyle={styles.moreTitle}
          />
        </View>
      }
      isScrolling={false}
      title={i18nKeys.USER_HELP}
    >
      <List
        contentContainerStyle={styles.rows}
        data={query.data}
        keyExtractor={({ id }) => String(id)}
        query={query}
        refreshing={isLoading || query.isLoading || query.isRefetching}
        renderItem={({ item, index }) => (
          <SettingItem
            accessibilityRole="link"
            isFirst={index === 0}
            isLast={index + 1 === query.data?.length}
            leftElement={<View style={styles.dot} />}
            onPress={() => openHelp(item.answerUrl)}
            rightIcon="zt-details"
            titleElement={item.title}
          />
        )}
      />
    </Page>
  );
}

const Arrow = () => (
  <Icon name="zt-details" size={font.size.xxl} color={colors.icon.inverse} style={styles.arrow} />
);

const styles = StyleSheet.create({
  rows: { padding: 14 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.ui.primary },
  footer: { padding: 14 },
  button: { height: 45 },
  moreTitle: { fontSize: font.size.l, fontWeight: font.weight.bold },
  arrows: { flexDirection: 'row', paddingLeft: 15 },
  arrow: { marginLeft: -15 },
});
