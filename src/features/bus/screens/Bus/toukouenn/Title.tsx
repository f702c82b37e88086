import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { getLeaveContentTextMessageKey } from '@/core/records/leave';
import { formatBracketText } from '@/core/texts';
import { useTranslate } from '@/i18n';
import type { ToukouennItem } from '../../../types';

/** The kid's name, and what the parents have announced for today. */
export function Title({ item: { kid, leave } }: { item: ToukouennItem }) {
  const translate = useTranslate();
  const content = leave?.content ?? undefined;
  const text = content === undefined ? '' : translate(getLeaveContentTextMessageKey(content));
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={styles.name}>
        {kid.name}
      </Text>
      <Text style={styles.leave}>{formatBracketText(text)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
  // A long one makes way for what has been announced.
  name: { flexShrink: 1, color: colors.text.primary, fontSize: font.size.l },
  leave: { flexShrink: 0, color: colors.text.disabled, fontSize: font.size.m },
});
