/*
 * Shows the publishing time as a button and opens a wheel dialog to change it. The only state here
 * is whether the dialog is open; the time comes from the parent and goes back through onChange as
 * a new Date.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { dateFormat } from '@/common/dates';
import { FieldRow } from '@/components/Card';
import { WheelTimePickerModal } from '@/components/pickers/WheelTimePicker';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface PublicTimeItemProps {
  publicTime: Date;
  /** Gets another time of the same day. */
  onChange: (publicTime: Date) => void;
}

/** The row with the time at which records publish themselves. */
export function PublicTimeItem({ publicTime, onChange }: PublicTimeItemProps) {
  const [isOpen, setIsOpen] = useState(false);
  const title = i18nKeys.CONTACT_BOOK_SCHEDULE_PUBLIC_TIME;
  return (
    <>
      <FieldRow label={title}>
        <Pressable
          accessibilityRole="button"
          hitSlop={{ top: 6, bottom: 6, left: 15, right: 15 }}
          onPress={() => setIsOpen(true)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.time}>{dateFormat(publicTime, 'HH:mm')}</Text>
        </Pressable>
      </FieldRow>
      <WheelTimePickerModal
        initialTime={{ hour: publicTime.getHours(), minute: publicTime.getMinutes() }}
        onCancel={() => setIsOpen(false)}
        onOk={({ hour, minute }) => {
          // Closes the dialog here, as its visibility hangs on this state alone.
          setIsOpen(false);
          // setHours changes a Date in place, so it works on a copy and the parent's value stays
          // as it was.
          const picked = new Date(publicTime);
          // Keeps the day and clears seconds and milliseconds: 07:45:20 with 16:30 picked becomes
          // 16:30:00.000 on the same day. Reading and writing both use the device's local time.
          picked.setHours(hour, minute, 0, 0);
          onChange(picked);
        }}
        title={title}
        visible={isOpen}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center', minHeight: 32 },
  pressed: { opacity: 0.6 },
  time: { color: colors.ui.primary },
});
