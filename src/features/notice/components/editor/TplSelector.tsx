import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { useAlert, useConfirm } from '@/components/alerts';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { noticeTplSelectSlice, store, useDispatch, useSelector } from '@/core/store';
import { i18nKeys } from '@/i18n';
import { useNoticeTplsQuery } from '../../queries';
import type { NoticeTemplate } from '../../types';

interface TplSelectorProps {
  /** Called when the user agrees that it takes the place of what is written. */
  onTplSelected: (template: NoticeTemplate) => void;
}

/** Leads to the ready texts, and offers the one that was chosen there. */
export function TplSelector({ onTplSelected }: TplSelectorProps) {
  const navigation = useNavigation();
  const alert = useAlert();
  const confirm = useConfirm(i18nKeys.NOTICE_TPL_SELECT, i18nKeys.NOTICE_USE_TPL_HINT);
  const dispatch = useDispatch();
  const { data: templates, isLoading } = useNoticeTplsQuery();
  const selectedTpl = useSelector(({ noticeTplSelect }) => noticeTplSelect.selectedTpl);

  const take = useEffectEvent(() => {
    // Asked anew, since an effect may run twice with what was drawn once.
    const chosen = store.getState().noticeTplSelect.selectedTpl;
    if (!chosen) return;
    dispatch(noticeTplSelectSlice.actions.set({}));
    confirm(() => onTplSelected(chosen));
  });
  useEffect(() => {
    if (selectedTpl) take();
  }, [selectedTpl]);

  function open() {
    // Where they could not be loaded there may be some: their screen loads them again.
    if (templates?.length !== 0) navigation.navigate('noticeTplSelect');
    else {
      alert({
        title: i18nKeys.NOTICE_TPL_SELECT,
        message: i18nKeys.NOTICE_TPL_LIST_EMPTY_TIPS,
      });
    }
  }
  if (isLoading) return <ActivityIndicator style={styles.row} />;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={open}
      style={({ pressed }) => [styles.row, styles.frame, pressed && styles.pressed]}
    >
      <Icon color={colors.text.link} name="zt-template" size={font.size.xl} />
      <Text style={styles.text}>{i18nKeys.NOTICE_TPL_SELECT}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  frame: {
    gap: 8,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: colors.text.link,
    borderRadius: 10,
    backgroundColor: colors.background.primary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  text: { color: colors.text.link },
});
