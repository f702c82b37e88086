import { StyleSheet, View } from 'react-native';
import { List } from '@/components/List';
import { Page } from '@/components/Page';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { SettingItem } from '../components/SettingItem';
import { useMuteSwitch } from '../mutations';
import { useMuteNotifications } from '../queries';

/** Which push messages come with sound and pop-up. */
export function MuteNotification() {
  const translate = useTranslate();
  const query = useMuteNotifications();
  const toggle = useMuteSwitch();
  return (
    <Page
      isScrolling={false}
      style={styles.page}
      title={i18nKeys.USER_MUTE_NOTIFICATION_TITLE_JAPAN}
    >
      <List
        data={query.data}
        keyExtractor={({ category }) => category}
        ListHeaderComponent={
          <View style={styles.intro}>
            <Text style={styles.note}>{i18nKeys.USER_MUTE_NOTIFICATION_NOTE_JAPAN}</Text>
            <Text accessibilityRole="header" style={styles.title}>
              {i18nKeys.USER_MUTE_NOTIFICATION_TITLE_JAPAN}
            </Text>
            <Text style={styles.note}>{i18nKeys.USER_MUTE_NOTIFICATION_EXPLAN}</Text>
          </View>
        }
        ListFooterComponent={
          <Text style={[styles.note, styles.outro]}>
            {i18nKeys.USER_MUTE_NOTIFICATION_NOTE_JAPAN_EXTEND}
          </Text>
        }
        query={query}
        renderItem={({ item }) => (
          <SettingItem
            containerStyle={styles.row}
            rightElement={
              <Switch
                accessibilityLabel={translate(item.name)}
                onValueChange={() => toggle(item)}
                value={item.isOn}
              />
            }
            titleElement={item.name}
          />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.background.primary },
  intro: { padding: 14, borderBottomWidth: 2, borderColor: colors.line.primary },
  title: { marginTop: 10, fontWeight: font.weight.bold },
  note: { lineHeight: font.size.m * 1.6 },
  // They reach the edges of the screen.
  row: { borderLeftWidth: 0, borderRightWidth: 0 },
  outro: { padding: 14 },
});
