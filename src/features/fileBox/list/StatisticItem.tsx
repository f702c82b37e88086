/*
 * Renders the line of folder and file counts that closes a list.
 */
import { StyleSheet } from 'react-native';
import { UNICODE_CODE_POINT } from '@/common/constant';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

interface StatisticItemProps {
  directoryCount: number;
  fileCount: number;
}

/** The end of a list: how much there was. */
export function StatisticItem({ directoryCount, fileCount }: StatisticItemProps) {
  const translate = useTranslate();
  // Counts of 0 are dropped before joining, so 3 folders and 0 files give the folder part alone,
  // with no separator.
  const counts = [
    { key: i18nKeys.QK_FILE_BOX_DIRECTORY_STATISTIC_INFO, count: directoryCount },
    { key: i18nKeys.QK_FILE_BOX_FILE_STATISTIC_INFO, count: fileCount },
  ].filter(({ count }) => count > 0);
  // With both counts at 0 nothing is rendered, which also avoids an empty, padded line.
  if (counts.length === 0) return null;
  return (
    <Text style={styles.text}>
      {counts.map(({ key, count }) => translate(key, { count })).join(UNICODE_CODE_POINT.JP_COMMA)}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    paddingVertical: 16,
    color: colors.text.third,
    fontSize: font.size.s,
    textAlign: 'center',
  },
});
