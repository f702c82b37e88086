import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { useActivity } from '../../queries';
import type { RelatedItemInfo } from '../../types';
import { LinkRow } from '../detail/LinkRow';

/** What the new task is about, where it is about something. */
export function TaskSubject({ relatedItem }: { relatedItem?: RelatedItemInfo | null }) {
  const { forward, fromRelatedInfo } = useRouteParams<'taskUpsert'>();
  const { data: activity } = useActivity(forward?.extra?.id);
  return (
    <>
      {fromRelatedInfo && (
        <View style={styles.note}>
          <Icon color={colors.ui.primary} name="zt-help" size={font.size.xxl} />
          <Text style={styles.text}>{i18nKeys.TASK_INTRO_AS_ISSUE}</Text>
        </View>
      )}
      {relatedItem && <LinkRow label={i18nKeys.QK_LABEL_RELATED_ITEM} text={relatedItem.Brief} />}
      {activity?.title && <LinkRow label={i18nKeys.TASK_SNN_LINK} text={activity.title} />}
    </>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, color: colors.text.secondary, lineHeight: font.size.m * 1.6 },
});
