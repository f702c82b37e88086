import { Pressable, StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { FieldGroup, FieldRow, SwitchRow } from '@/components/Card';
import { DatePicker } from '@/components/pickers/DatePicker';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { TaskFormState } from '../../form/taskReducer';
import type { TaskDispatch } from '../../form/useTaskForm';

interface TaskOptionsProps {
  form: TaskFormState;
  dispatch: TaskDispatch;
  disabled: boolean;
  /** Which of the switches there are. */
  hasMarkDone: boolean;
  hasMail: boolean;
}

export function TaskOptions({ form, dispatch, disabled, hasMarkDone, hasMail }: TaskOptionsProps) {
  const { isTop, topExpiredDate, openMarkDone, sendTaskEmail } = form.selected;
  return (
    <FieldGroup>
      <SwitchRow
        label={i18nKeys.TASK_PIN_TOP_SETTING}
        onChange={(payload) => dispatch({ type: 'setIsTop', payload })}
        value={isTop}
      />
      {isTop && (
        <FieldRow containerStyle={styles.expiry} label={i18nKeys.TASK_PIN_TOP_SETTING_EXPIRED_DATE}>
          <View>
            {(['date', 'time'] as const).map((type) => (
              <Pressable
                key={type}
                accessibilityRole="button"
                onPress={() => dispatch({ type: 'openDatePicker', payload: type })}
                style={({ pressed }) => [styles.date, pressed && styles.pressed]}
              >
                <Text style={styles.link}>
                  {dateFormat(topExpiredDate, type === 'date' ? 'yyyy/MM/dd' : 'HH:mm')}
                </Text>
              </Pressable>
            ))}
          </View>
        </FieldRow>
      )}
      {hasMarkDone && (
        <SwitchRow
          disabled={disabled}
          label={i18nKeys.TASK_IS_MARK_DONE}
          onChange={(payload) => dispatch({ type: 'setOpenMarkDone', payload })}
          value={openMarkDone}
        />
      )}
      {hasMail && (
        <SwitchRow
          disabled={disabled}
          label={i18nKeys.TASK_ADD_EMS}
          onChange={(payload) => dispatch({ type: 'setSendMail', payload })}
          value={sendTaskEmail}
        />
      )}
      <DatePicker
        initValue={topExpiredDate}
        mode={form.datePicker.type}
        onCancel={() => dispatch({ type: 'cancelPicker' })}
        onOk={(payload) => dispatch({ type: 'confirmDatePicker', payload })}
        show={form.datePicker.visible}
      />
    </FieldGroup>
  );
}

const styles = StyleSheet.create({
  expiry: { paddingVertical: 0 },
  date: { alignItems: 'flex-end', justifyContent: 'center', minHeight: 44, minWidth: 88 },
  pressed: { opacity: 0.6 },
  link: { color: colors.text.link },
});
