import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldGroup, FieldRow } from '@/components/Card';
import { useDraft } from '@/components/form';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { TextArea, WordCountIndicator } from '@/components/TextArea';
import { useLeaveScreen, useRouteParams } from '@/core/navigation';
import {
  DOUBLE_TAP,
  LocalFilesSelector,
  SelectedFileList,
  useAppendableFiles,
} from '@/features/files';
import { i18nKeys, useTranslate } from '@/i18n';
import { useFileUpload } from './useFileUpload';

const MAX_REMARK_LENGTH = 200;

/** Sends chosen files of the device into a folder of the file box. */
export function FileUpload() {
  const translate = useTranslate();
  const { path, directoryId, files: chosen } = useRouteParams<'qKFileUpload'>();
  const { leaveScreen } = useLeaveScreen();
  const { upload, cancel, uploadProcessList, isUploading, isLoading } = useFileUpload(leaveScreen);
  const { draft, change } = useDraft(
    { files: chosen, remark: '' },
    { title: i18nKeys.QK_FILE_BOX, asks: 'always' },
  );
  const { files, remark } = draft;
  const getAppendable = useAppendableFiles(i18nKeys.QK_FILE_BOX);
  const startTime = useRef(0);

  function start() {
    startTime.current = Date.now();
    upload({ directoryId, path, files, remark });
  }
  function stop() {
    // The second tap of an impatient "OK" meets this button.
    if (Date.now() - startTime.current >= DOUBLE_TAP) cancel();
  }

  return (
    <Page
      column="form"
      disabledGoBack={isUploading}
      rightComponent={
        isUploading ? (
          <RightComponent onPress={stop} title={i18nKeys.QK_HALF_CANCEL} />
        ) : (
          <RightComponent
            disabled={files.length === 0 || remark.length > MAX_REMARK_LENGTH || isLoading}
            onPress={start}
          />
        )
      }
      title={i18nKeys.QK_FILE_BOX}
    >
      <FieldGroup>
        <FieldRow label={i18nKeys.QK_FILE_BOX_PATH} value={path} />
        <FieldRow isBelow label={i18nKeys.QK_FILE_BOX_ATTACHMENT}>
          <View style={styles.files}>
            <SelectedFileList
              disabled={isUploading}
              files={files}
              onRemove={(index) => change({ files: files.toSpliced(index, 1) })}
              uploadProcessList={uploadProcessList}
            />
            <LocalFilesSelector
              disabled={isUploading}
              onOk={(picked) => {
                const added = getAppendable(files, picked);
                change((newest) => ({ files: [...newest.files, ...added] }));
              }}
            />
          </View>
        </FieldRow>
        <FieldRow isBelow label={i18nKeys.QK_REMARK}>
          <TextArea
            accessibilityLabel={translate(i18nKeys.QK_REMARK)}
            disabled={isUploading}
            onChangeText={(text) => change({ remark: text })}
            place="row"
            value={remark}
          />
          <WordCountIndicator current={remark.length} max={MAX_REMARK_LENGTH} />
        </FieldRow>
      </FieldGroup>
    </Page>
  );
}

const styles = StyleSheet.create({
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
