import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useConfirm } from '@/components/alerts';
import { Button } from '@/components/Button';
import { Failure, Loading } from '@/components/LoadState';
import { SafeAreaView } from '@/components/SafeAreaView';
import { RightComponent, ScreenHeader } from '@/components/ScreenHeader';
import { colors, font } from '@/components/tokens';
import { useIsWide } from '@/components/useIsWide';
import type { MenuVisibility } from '@/core/store';
import { i18nKeys } from '@/i18n';
import { MenuCard, MenuCardType } from '../components/menuCenter/MenuCard';
import { arraysEqual, getHiddenNames, getVisibleNames, moveMenu } from '../menuLists';
import { useMenuCenter } from '../useMenuCenter';

/** Every menu of the teacher, and the choice of those on Home. */
export function MenuCenter() {
  const { menus, defaultMenus, saveMenus, resetMenus, isKnown, ...query } = useMenuCenter();
  const isWide = useIsWide();
  const confirmLeaving = useConfirm(i18nKeys.MENU_CENTER_EDIT_TITLE);
  const confirm = useConfirm(
    i18nKeys.MENU_CENTER_EDIT_TITLE,
    i18nKeys.MENU_CENTER_SAVE_CONFIRM_INFO,
    i18nKeys.QK_BUTTON_CONFIRM,
  );
  /** The list being edited; absent outside of the edit mode. */
  const [edited, setEdited] = useState<MenuVisibility[]>();
  const isEdit = edited !== undefined;
  const list = edited ?? menus;
  const hasMenus = isKnown || list.length > 0;

  const save = () =>
    confirm(() => {
      // Without a list of its own, Home follows the defaults, also when they grow.
      const isDefault = arraysEqual(getVisibleNames(list), getVisibleNames(defaultMenus));
      if (isDefault) resetMenus();
      else saveMenus(list);
      setEdited(undefined);
    });

  const card = {
    isEdit,
    onMenuMove: (menuName: string, visible: boolean) =>
      setEdited((current) => current && moveMenu(current, menuName, visible)),
    containerStyle: [styles.card, isWide && styles.column],
  };
  return (
    <SafeAreaView>
      <ScreenHeader
        title={isEdit ? i18nKeys.MENU_CENTER_EDIT_TITLE : i18nKeys.MENU_CENTER_TITLE}
        onGoBackPress={
          isEdit
            ? (handle) => {
                handle?.preventDefault();
                confirmLeaving(() => setEdited(undefined));
              }
            : undefined
        }
        rightComponent={
          isKnown && (
            <RightComponent
              title={isEdit ? i18nKeys.QK_SAVE : i18nKeys.QK_EDIT}
              onPress={isEdit ? save : () => setEdited(menus)}
            />
          )
        }
      />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {hasMenus ? (
          <View style={isWide && styles.columns}>
            <MenuCard
              {...card}
              cardType={MenuCardType.DisplayedCard}
              menuNameList={getVisibleNames(list)}
            />
            <MenuCard
              {...card}
              cardType={MenuCardType.HiddenCard}
              menuNameList={getHiddenNames(list)}
            />
          </View>
        ) : (
          <>
            {query.isLoading && <Loading />}
            {query.error && <Failure error={query.error} onRetry={query.refetch} />}
          </>
        )}
        {isEdit && (
          <Button
            fullWidth
            type="outline"
            icon="zt-reset"
            title={i18nKeys.MENU_CENTER_BTN_RESET}
            titleStyle={styles.reset}
            onPress={() =>
              confirm(() => setEdited(defaultMenus), i18nKeys.MENU_CENTER_RESET_CONFIRM)
            }
          />
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.background.secondary },
  content: { padding: 16 },
  columns: { flexDirection: 'row', gap: 16 },
  column: { flex: 1 },
  card: { marginBottom: 16 },
  reset: { fontSize: font.size.l, fontWeight: font.weight.bold },
});
