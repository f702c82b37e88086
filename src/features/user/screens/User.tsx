import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { colors, column } from '@/components/tokens';
import { isTestBuild } from '@/core/config';
import {
  hasInstitutionFunc,
  useInstitutionFuncQuery,
  useTeacherPunchSettingQuery,
} from '@/core/teacher';
import { useUserUnhandledDataCountQuery } from '@/core/unread';
import { useInstitutionName } from '@/features/home';
import { AppLangKey, i18nKeys, useLang, useTranslate } from '@/i18n';
import { RefreshControl } from '@/platform/refresh';
import { DeveloperMenu } from '../components/DeveloperMenu';
import { GuideSwitchRow } from '../components/GuideSwitchRow';
import { MenuGroup } from '../components/MenuGroup';
import { MenuItem } from '../components/MenuItem';
import { UserAvatar } from '../components/UserAvatar';
import { useOwnProfile } from '../queries';
import { useTouchLogin } from '../useTouchLogin';

const hasHelp = hasInstitutionFunc('help');
const hasFaces = hasInstitutionFunc('zazerez');

/** The staff member's own page: account, institution and settings. */
export function User() {
  const translate = useTranslate();
  const institutionName = useInstitutionName();
  const language = AppLangKey[useLang()];
  const { profile, refetch: refetchProfile } = useOwnProfile();
  const help = useInstitutionFuncQuery(hasHelp);
  const faces = useInstitutionFuncQuery(hasFaces);
  const unread = useUserUnhandledDataCountQuery();
  const punchSetting = useTeacherPunchSettingQuery();
  const biometrics = useTouchLogin();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const isLoading = [help, unread, punchSetting].some((query) => query.isLoading);

  async function refresh() {
    setIsRefreshing(true);
    for (const refetch of [refetchProfile, help.refetch, unread.refetch, punchSetting.refetch]) {
      await refetch();
    }
    setIsRefreshing(false);
  }

  const biometricsTitle =
    biometrics.supportBiometricsType === 'face'
      ? i18nKeys.TOUCH_LOGIN_FACE
      : i18nKeys.TOUCH_LOGIN_FINGERPRINT;
  return (
    <SafeAreaView isBottomTabScreen>
      <ScreenHeader title={i18nKeys.QK_TAB_ME} leftComponent={null} />
      <ScrollView
        refreshControl={
          <RefreshControl
            label={translate(i18nKeys.QK_RELOAD)}
            refreshing={isRefreshing || isLoading}
            onRefresh={() => void refresh()}
          />
        }
        style={styles.page}
        contentContainerStyle={[column.page, styles.content]}
      >
        <MenuGroup>
          {/* Side by side, for each opens something of its own. */}
          <View style={styles.account}>
            <UserAvatar profileImageURL={profile?.profileImageURL} />
            <View style={styles.name}>
              <MenuItem
                centerComponent={
                  <Text numberOfLines={1} variant="title">
                    {profile?.displayName}
                  </Text>
                }
                url="nickName"
                isLast
              />
            </View>
          </View>
        </MenuGroup>
        <MenuGroup>
          <MenuItem
            icon="institution"
            name={i18nKeys.CURRENT_SCHOOL}
            value={institutionName}
            url="relationships"
          />
          <MenuItem
            icon="zt_mute_notifications"
            name={i18nKeys.USER_MUTE_NOTIFICATION_TITLE_JAPAN}
            url="muteNotification"
            isLast
          />
        </MenuGroup>
        <MenuGroup>
          <MenuItem icon="sm" name={i18nKeys.USER_SM} badge={unread.data} url="sm" />
          <MenuItem
            icon="language"
            name={i18nKeys.QK_APP_LANGUAGE}
            value={language}
            url="languageSetting"
          />
          <GuideSwitchRow />
        </MenuGroup>
        <MenuGroup>
          {help.data && <MenuItem icon="help" name={i18nKeys.USER_HELP} url="qa" />}
          <MenuItem icon="sm" name={i18nKeys.USER_NOTIFICATION_PERMISSION} url="fcmTest" />
          <MenuItem icon="setting" name={i18nKeys.QK_SETTING} url="setting" isLast />
        </MenuGroup>
        {biometrics.isSupportBiometrics && (
          <MenuGroup>
            <MenuItem
              icon="zt_3dtouch"
              name={biometricsTitle}
              isLast
              rightComponent={
                <Switch
                  accessibilityLabel={translate(biometricsTitle)}
                  value={biometrics.biometricsOption}
                  onValueChange={biometrics.switchBiometricsOption}
                />
              }
            />
            {biometrics.passwordConfirm}
          </MenuGroup>
        )}
        {faces.data && punchSetting.data?.facePunch && (
          <MenuGroup>
            <MenuItem
              icon="zt_face_registration"
              name={i18nKeys.FACE_REGISTER_TITLE}
              url="teacherFaceRegister"
              isLast
            />
          </MenuGroup>
        )}
        <MenuGroup>
          <MenuItem icon="zt" name={i18nKeys.USER_ABOUT_US} url="aboutUs" isLast />
        </MenuGroup>
        {isTestBuild() && <DeveloperMenu />}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.background.secondary },
  content: { padding: 14, paddingBottom: 0 },
  account: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  name: { flex: 1, marginLeft: 12 },
});
