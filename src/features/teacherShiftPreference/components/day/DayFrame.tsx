import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useConfirm } from '@/components/alerts';
import { FieldGroup } from '@/components/Card';
import { Frozen } from '@/components/Frozen';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, column } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { useTeacherShiftPreferenceContext } from '../../context';
import { getFormattedDate } from '../../rules';
import { ActionButtonGroup, type DayActions } from './ActionButtonGroup';

interface DayFrameProps {
  /** What would be lost by closing: the title of the question. */
  title: string;
  choice: ReactNode;
  /** None where the day can only be looked at. */
  actions: DayActions | undefined;
  isSaving: boolean;
  children: ReactNode;
}

/** The dialog of one day: its date, its wish, and what can be done with that. */
export function DayFrame({ title, choice, actions, isSaving, children }: DayFrameProps) {
  const translate = useTranslate();
  const { monthDate, dayInput, handleDayInputModalClose } = useTeacherShiftPreferenceContext();
  const confirm = useConfirm(title);

  function handleDayInputModalCloseWithConfirm() {
    // The answer would have no place to show.
    if (isSaving) return;
    if (dayInput.isEdit) confirm(handleDayInputModalClose);
    else handleDayInputModalClose();
  }
  return (
    <>
      <View style={styles.titleBar}>
        <Text accessibilityRole="header" variant="title">
          {getFormattedDate(monthDate, translate)}
        </Text>
        <Icon
          accessibilityLabel={translate(i18nKeys.QK_CLOSE)}
          name="refuse"
          onPress={handleDayInputModalCloseWithConfirm}
          size={22}
        />
      </View>
      <ScrollView
        contentContainerStyle={[column.page, styles.content]}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
      >
        <Frozen isFrozen={isSaving} style={styles.fields}>
          {choice}
          <FieldGroup>{children}</FieldGroup>
        </Frozen>
      </ScrollView>
      {actions && (
        <View style={styles.footer}>
          <ActionButtonGroup {...actions} onCancel={handleDayInputModalCloseWithConfirm} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  titleBar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: 16,
  },
  scroll: { flex: 1, backgroundColor: colors.background.secondary },
  content: { padding: 12 },
  fields: { gap: 12 },
  footer: { paddingVertical: 10 },
});
