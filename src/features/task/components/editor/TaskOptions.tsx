import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { FieldGroup, FieldRow, SwitchRow } from '@/components/Card';
import { DatePicker } from '@/components/pickers/DatePicker';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { getDefaultExpiry, type TaskFormProps } from '../../form/taskForm';

interface TaskOptionsProps extends TaskFormProps {
  disabled: boolean;
  /** Which of the switches there are. */
  hasMarkDone: boolean;
  hasMail: boolean;
}

export function TaskOptions({ form, change, disabled, hasMarkDone, hasMail }: TaskOptionsProps) {
  const { isTop, topExpiredDate, openMarkDone, sendTaskEmail } = form;
  const [picker, setPicker] = useState<'date' | 'time'>();
  const close = () => setPicker(undefined);
  return (
    <FieldGroup>
      <SwitchRow
        label={i18nKeys.TASK_PIN_TOP_SETTING}
        onChange={(isOn) =>
          change({ isTop: isOn, ...(isOn && { topExpiredDate: getDefaultExpiry() }) })
        }
        value={isTop}
      />
      {isTop && (
        <FieldRow containerStyle={styles.expiry} label={i18nKeys.TASK_PIN_TOP_SETTING_EXPIRED_DATE}>
          <View>
            {(['date', 'time'] as const).map((type) => (
              <Pressable
                key={type}
                accessibilityRole="button"
                onPress={() => setPicker(type)}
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
          onChange={(isOpen) => change({ openMarkDone: isOpen })}
          value={openMarkDone}
        />
      )}
      {hasMail && (
        <SwitchRow
          disabled={disabled}
          label={i18nKeys.TASK_ADD_EMS}
          onChange={(isSent) => change({ sendTaskEmail: isSent })}
          value={sendTaskEmail}
        />
      )}
      <DatePicker
        initValue={topExpiredDate}
        mode={picker ?? 'date'}
        onCancel={close}
        onOk={(date) => {
          close();
          change({ topExpiredDate: date });
        }}
        show={picker !== undefined}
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
