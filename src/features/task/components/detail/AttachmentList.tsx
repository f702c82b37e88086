import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/tokens';
import { openAttachment, type TaskAttachment } from '@/features/attachments';
import { isPicture } from '../../taskState';
import { ActionButton } from '../card/ActionButton';

/** The pictures, large enough to be recognised, and below them the other files. */
export function AttachmentList({ attachments = [] }: { attachments?: readonly TaskAttachment[] }) {
  if (attachments.length === 0) return null;
  const pictures = attachments.filter(({ FileName }) => isPicture(FileName));
  const files = attachments.filter(({ FileName }) => !isPicture(FileName));
  return (
    <View style={styles.list}>
      {pictures.map((picture, index) => (
        <Pressable
          key={index}
          accessibilityLabel={picture.FileName}
          accessibilityRole="button"
          onPress={() => openAttachment(picture)}
        >
          <Image contentFit="contain" source={picture.Url} style={styles.picture} />
        </Pressable>
      ))}
      {files.map((file, index) => (
        <ActionButton
          key={index}
          containerStyle={styles.file}
          icon="download"
          onPress={() => openAttachment(file)}
          title={file.FileName}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  picture: {
    width: '100%',
    height: 200,
    borderRadius: 8,
    backgroundColor: colors.background.secondary,
  },
  file: { alignSelf: 'flex-start', maxWidth: '100%', minHeight: 44, paddingHorizontal: 0 },
});
