import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text, type TextProps } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { openLink } from '@/core/openLink';
import { useContextQuery, useFuncPermission } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { useActivity } from '../../queries';
import { getPageInfoOfRelatedItem } from '../../relatedItems';
import { getLinkForSNNShare } from '../../taskState';
import type { ActivityPreview, RelatedItemInfo, TaskExtra } from '../../types';
import { useMe } from '../../useMe';

interface TaskRelatedItemProps {
  taskRelatedItem?: RelatedItemInfo | null;
  taskExtra?: TaskExtra | null;
  /** Told what can be seen of the shared activity. */
  onSnnChange: (preview?: ActivityPreview) => void;
}

/** Leads from a task to what it is about. */
export const TaskRelatedItem = ({
  taskRelatedItem,
  taskExtra,
  onSnnChange,
}: TaskRelatedItemProps) => (
  <>
    {taskRelatedItem && <RecordLink {...taskRelatedItem} />}
    {taskExtra && <ActivityLink extra={taskExtra} onChange={onSnnChange} />}
  </>
);

function RecordLink({ Brief, Uri }: RelatedItemInfo) {
  const navigation = useNavigation();
  const page = getPageInfoOfRelatedItem(Uri);
  const [isAllowed] = useFuncPermission([page?.permission ?? 0]);
  const { data: isKidHidden } = useContextQuery(({ institution }) => institution.hideInfZt);
  const canOpen = page && isAllowed && !(page.routeName === 'kidDetail' && isKidHidden);
  return (
    <LinkRow
      label={i18nKeys.QK_LABEL_RELATED_ITEM}
      // The link was written together with the name of the screen that reads it.
      onPress={
        canOpen ? () => navigation.navigate(page.routeName, page.routeParams as never) : undefined
      }
      space=" "
      text={Brief}
    />
  );
}

interface ActivityLinkProps {
  extra: TaskExtra;
  onChange: (preview?: ActivityPreview) => void;
}

function ActivityLink({ extra, onChange }: ActivityLinkProps) {
  const me = useMe();
  const { data: preview, isError } = useActivity(extra.id, {
    onSettled: (data, error) => onChange(error ? undefined : data),
  });
  const isShared = Boolean(preview?._id) && !isError;
  return (
    <LinkRow
      label={i18nKeys.TASK_SNN_LINK}
      onPress={isShared ? () => openLink(getLinkForSNNShare(extra, me)) : undefined}
      text={isShared ? preview?.title : i18nKeys.TASK_SNN_DATA_WAS_EXPIRED}
    />
  );
}

interface LinkRowProps extends Pick<TextProps, 'space'> {
  /** Text keys or texts. */
  label: string;
  text?: string;
  /** Without it, the row only tells what there is. */
  onPress?: () => void;
}

const LinkRow = ({ label, text, space, onPress }: LinkRowProps) => (
  <Pressable
    accessibilityRole={onPress ? 'link' : undefined}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text prefix={label} space={space} style={[styles.text, onPress && styles.link]}>
      {text}
    </Text>
    {onPress && <Icon color={colors.icon.primary} name="zt-details" size={font.size.l} />}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: colors.background.secondary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  text: { flex: 1, color: colors.text.third, lineHeight: font.size.m * 1.5 },
  link: { color: colors.text.link },
});
