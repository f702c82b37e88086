import { StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { getTopStatus } from '../../taskState';
import { TaskType } from '../../types';

export const STAMP_SIZE = 56;

interface TopTagProps {
  taskType?: TaskType;
  isTop?: boolean;
  topExpiredTime?: string | null;
}

/** Marks an important task; its sender also sees when that is over. */
export function TopTag({ taskType = TaskType.In, isTop, topExpiredTime }: TopTagProps) {
  const translate = useTranslate();
  const status = getTopStatus(isTop, topExpiredTime);
  if (status === 'noTop') return null;
  if (taskType === TaskType.Out) {
    return (
      <Icon
        accessibilityLabel={translate(i18nKeys.TASK_TOP)}
        color={status === 'top' ? colors.ui.primaryRed : colors.text.third}
        name="zp-stamp-top"
        size={STAMP_SIZE}
        style={styles.stamp}
      />
    );
  }
  return status === 'top' && <Text style={styles.label}>{i18nKeys.TASK_TOP}</Text>;
}

const styles = StyleSheet.create({
  stamp: { position: 'absolute', top: -8, right: -6 },
  label: {
    flexShrink: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.ui.primaryRed,
    color: colors.text.inverse,
    fontSize: font.size.xs,
    fontWeight: font.weight.bold,
  },
});
