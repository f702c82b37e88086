import { StyleSheet, View } from 'react-native';
import { logBizStart, Module, Operation } from '@/common/bizLog';
import { MainButton } from '@/components/Button';
import { Page } from '@/components/Page';
import { font } from '@/components/tokens';
import { logout } from '@/core/session';
import { i18nKeys } from '@/i18n';
import { MenuGroup } from '../components/MenuGroup';
import { MenuItem } from '../components/MenuItem';

function signOut() {
  // Before the session ends, whose token the record needs.
  logBizStart(Module.logout, Operation.logout, { 操作: 'ログアウト' });
  logout();
}

/** What concerns the account itself. */
export const Setting = () => (
  <Page
    contentStyle={styles.rows}
    footer={
      <View style={styles.footer}>
        <MainButton
          containerStyle={styles.button}
          onPress={signOut}
          title={i18nKeys.SIGN_OUT}
          titleStyle={styles.title}
        />
      </View>
    }
    title={i18nKeys.QK_SETTING}
  >
    <MenuGroup>
      <MenuItem icon="password" name={i18nKeys.USER_RESET_PASSWORD} url="authChangePassword" />
      <MenuItem
        icon="zt_change_email"
        name={i18nKeys.USER_SETTING_ITEM_CHANGE_EMAIL}
        url="changeEmail"
      />
      <MenuItem icon="user_delete" name={i18nKeys.DELETE_USER} url="deleteUser" isLast />
    </MenuGroup>
  </Page>
);

const styles = StyleSheet.create({
  rows: { padding: 14 },
  footer: { padding: 14 },
  button: { height: 45 },
  title: { fontSize: font.size.l, fontWeight: font.weight.bold },
});
