import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { useDateWithWeekStr } from '@/core/hooks';
import { i18nKeys } from '@/i18n';

/** "日付：04/01（月）" */
export const ApplySnapShortDate = ({ usedDay }: { usedDay?: string }) => (
  <Text prefix={i18nKeys.QK_DATE} style={styles.date}>
    {`：${useDateWithWeekStr(usedDay, { withoutYear: true })}`}
  </Text>
);

const styles = StyleSheet.create({ date: { marginVertical: 5 } });
