import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { getReadableFileSize, getSumOfFileSize } from '@/common/fileSizes';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { getAttachmentRedirectUrl, isImage, useOpenFile } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { AttachmentCard } from './AttachmentCard';
import { openAttachment } from './openAttachment';
import type { AttachmentRecord } from './types';

/** A record with an empty address names its blob instead. */
const getAddress = (attachment: AttachmentRecord) =>
  getAttachmentRedirectUrl({ ...attachment, url: attachment.url || undefined });

export interface AttachmentProps {
  attachments: readonly AttachmentRecord[];
  containerStyle?: StyleProp<ViewStyle>;
}

type Press = (attachment: AttachmentRecord) => void;

export const renderListItem = (onPress: Press) => (item: AttachmentRecord, index: number) => (
  <AttachmentCard key={index} attachment={item} onPress={onPress} />
);

/** The files of a record that is read, not edited. */
export function Attachment({ attachments, containerStyle }: AttachmentProps) {
  const openFile = useOpenFile();
  if (attachments.length === 0) return null;

  const press = (attachment: AttachmentRecord) =>
    openFile({
      fileName: attachment.fileName,
      uri: getAddress(attachment),
      images: attachments
        .filter(({ fileName }) => isImage(fileName))
        .map((image) => ({ name: image.fileName, url: getAddress(image) })),
      openElsewhere: () => openAttachment(attachment),
    });
  return (
    <View style={containerStyle}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {attachments.map(renderListItem((attachment) => void press(attachment)))}
      </ScrollView>
      <View style={styles.summary}>
        <Icon name="zp-paper-clip" size={16} color={colors.icon.primary} />
        <Text
          prefix={`${attachments.length} `}
          suffix={`（${getReadableFileSize(getSumOfFileSize(attachments))}）`}
          variant="note"
        >
          {i18nKeys.QK_ATTACHMENT_COUNT_TIPS}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10 },
  summary: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 },
});
