import { Pressable, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Icon } from '@/components/Icon';
import { colors } from '@/components/tokens';
import { type LeaveRecord, LeaveStatus } from '@/core/records/leave';
import { i18nKeys, useTranslate } from '@/i18n';
import { useActorName, useAgree } from '../mutations';

interface StatusButtonProps {
  leave: LeaveRecord;
  /** The list is being loaded: presses count for nothing. */
  isFetching: boolean;
}

/** Whether a leave contact is confirmed; a press on one that waits confirms it. */
export function StatusButton({ leave, isFetching }: StatusButtonProps) {
  const translate = useTranslate();
  const teacherName = useActorName();
  const { mutate, isLoading, isSuccess, variables } = useAgree();
  // The list tells of it a little later, and then again if the contact should wait once more.
  const isJustConfirmed = isSuccess && variables.leave === leave;
  if (leave.status === LeaveStatus.confirmed || isJustConfirmed) {
    return (
      <View
        accessibilityLabel={translate(i18nKeys.LEAVE_CONFIRMED_TIP_CALENDAR)}
        role="img"
        style={styles.box}
      >
        <Icon color={colors.icon.success} name="zt-confirm" size={26} />
      </View>
    );
  }
  return (
    <Pressable
      accessibilityLabel={`${translate(i18nKeys.LEAVE_UNCONFIRMED)} ${leave.kidName}`}
      accessibilityRole="button"
      aria-busy={isLoading}
      onPress={() => {
        if (teacherName !== undefined && !isFetching) mutate({ leave, teacherName });
      }}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
    >
      {isLoading ? (
        <ActivityIndicator color={colors.ui.primary} />
      ) : (
        <Icon color={colors.ui.primaryRed} name="zt-unconfirmed" size={26} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  pressed: { opacity: 0.6 },
});
