import { StyleSheet, View } from 'react-native';
import type { ApplyRecordStatus } from '@/common/constant';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { APPLY_RECORD_STATUS_CONFIG, RecordStatusColorMap } from '../statuses';

/** Whether an item can be applied for. */
export const StatusPill = ({ status }: { status: ApplyRecordStatus }) => (
  <View style={[styles.pill, { backgroundColor: RecordStatusColorMap[status] }]}>
    <Text style={styles.text}>
      {APPLY_RECORD_STATUS_CONFIG.find(({ value }) => value === status)?.label ?? ''}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 12 },
  text: { color: colors.text.inverse, fontSize: font.size.s },
});
