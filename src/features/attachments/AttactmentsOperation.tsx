import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { type FileBoxFile, FileBoxSelector } from '@/features/fileBox';
import {
  deleteByUrls,
  FileSelector,
  type FileSelectorHandle,
  isUnderway,
  type PickedFile,
  SelectedFile,
  UploadButton,
  useOnce,
} from '@/features/files';
import { i18nKeys } from '@/i18n';
import type { TaskAttachment } from './types';

interface AttactmentsOperationProps {
  attachments: readonly TaskAttachment[];
  /** The form is still loading. */
  disabled?: boolean;
  isUploading: boolean;
  /** The record is new, so that nothing else can need the file of an attachment that is removed. */
  deleteCompletely: boolean;
  setAttachments: (change: (current: TaskAttachment[]) => TaskAttachment[]) => void;
  onAddLocalFiles: (files: PickedFile[]) => void;
  onAddFileBoxFiles: (files: FileBoxFile[]) => void;
  style?: StyleProp<ViewStyle>;
}

const sources = ['takePhoto', 'selectPhoto', 'selectFile'];

/** The attachments of a task or a reply, with the ways to add more. */
export function AttactmentsOperation({
  attachments,
  disabled = false,
  isUploading,
  deleteCompletely,
  setAttachments,
  onAddLocalFiles,
  onAddFileBoxFiles,
  style,
}: AttactmentsOperationProps) {
  const selector = useRef<FileSelectorHandle>(null);
  const once = useOnce();

  function remove({ Url, FileName }: TaskAttachment) {
    if (deleteCompletely) deleteByUrls([Url]);
    const isOther = (it: TaskAttachment) => it.Url !== Url || it.FileName !== FileName;
    setAttachments((current) => current.filter(isOther));
  }

  return (
    <View style={[styles.block, style]}>
      <Text style={styles.label}>{i18nKeys.TASK_TITLE_ATTACHMENT}</Text>
      <View style={styles.files}>
        {attachments.map((attachment) => {
          const { FileName, Url, uploadOption } = attachment;
          return (
            <SelectedFile
              key={`${Url} ${FileName}`}
              disabled={disabled}
              file={{ fileName: FileName }}
              isUploading={isUnderway(uploadOption)}
              onRemove={() => once(() => remove(attachment))}
              uploadProcessList={uploadOption ? [uploadOption] : []}
            />
          );
        })}
        <View style={styles.files}>
          <UploadButton
            disabled={disabled}
            onPress={() => selector.current?.open()}
            uploading={isUploading}
          />
          <FileBoxSelector disabled={disabled || isUploading} onOK={onAddFileBoxFiles} />
        </View>
      </View>
      <FileSelector
        ref={selector}
        fileCallback={onAddLocalFiles}
        options={sources}
        photoCallback={onAddLocalFiles}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  label: { color: colors.text.secondary },
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
