import { StyleSheet } from 'react-native';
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
    <Text numberOfLines={1} style={styles.name}>
      {kid.name}
      <Text style={styles.leave}>{formatBracketText(text)}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  name: { color: colors.text.primary, fontSize: font.size.l },
  leave: { color: colors.text.disabled, fontSize: font.size.m },
});
