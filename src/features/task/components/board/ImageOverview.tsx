import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import type { TaskAttachment } from '@/features/attachments';
import { i18nKeys } from '@/i18n';
import { isPicture } from '../../taskState';

/** The first picture, and how many more there are. */
export function ImageOverview({ attachments }: { attachments: readonly TaskAttachment[] }) {
  const [first, ...others] = attachments.filter(({ FileName }) => isPicture(FileName));
  if (!first) return null;
  return (
    <View style={styles.row}>
      <Image aria-hidden recyclingKey={first.Url} source={first.Url} style={styles.picture} />
      {others.length > 0 && (
        <Text prefix={`...${others.length}`} style={styles.more}>
          {i18nKeys.TASK_ATTACHMENT_PHOTO}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, marginTop: 10 },
  picture: {
    width: 150,
    height: 150,
    borderRadius: 8,
    backgroundColor: colors.background.lightGrey,
  },
  more: { color: colors.text.third },
});
