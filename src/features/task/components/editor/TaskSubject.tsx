import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { useActivity } from '../../queries';
import type { RelatedItemInfo } from '../../types';

/** What the new task is about, where it is about something. */
export function TaskSubject({ relatedItem }: { relatedItem?: RelatedItemInfo | null }) {
  const { forward, fromRelatedInfo } = useRouteParams<'taskUpsert'>();
  const { data: activity } = useActivity(forward?.extra?.id);
  if (!fromRelatedInfo && !relatedItem && !activity?.title) return null;
  return (
    <Card style={styles.card}>
      {fromRelatedInfo && (
        <View style={styles.note}>
          <Icon color={colors.ui.primary} name="zt-help" size={font.size.xxl} />
          <Text style={styles.text}>{i18nKeys.TASK_INTRO_AS_ISSUE}</Text>
        </View>
      )}
      {relatedItem && (
        <Text prefix={i18nKeys.QK_LABEL_RELATED_ITEM} space=" " style={styles.item}>
          {relatedItem.Brief}
        </Text>
      )}
      {!!activity?.title && (
        <Text prefix={i18nKeys.TASK_SNN_LINK} style={styles.item}>
          {activity.title}
        </Text>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, color: colors.text.secondary, lineHeight: font.size.m * 1.6 },
  item: { lineHeight: font.size.m * 1.6 },
});
