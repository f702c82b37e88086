import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { getHumanReadableSizeFromB } from '@/common/fileSizes';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Card, FieldGroup, FieldRow } from '@/components/Card';
import { Loaded } from '@/components/Loaded';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { openLink } from '@/core/openLink';
import { useOpenFile } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { CategoryStatus, PublicPeriod, PublicScope } from '../category';
import { DirectoryDataProvider } from '../list/directories';
import { FileIcon } from '../list/FileText';
import { useFileDetail } from '../queries';
import type { FileBoxCategory, FileBoxFile, FileBoxFileDetail } from '../types';
import { HeaderRight } from './HeaderRight';

export function FileDetail() {
  const params = useRouteParams<'qKFileDetail'>();
  const [path, setPath] = useState(params.path);
  const { file: data, ...query } = useFileDetail(params.id);
  return (
    <DirectoryDataProvider>
      <Page
        rightComponent={data && <HeaderRight file={data} onUpdateFilePath={setPath} path={path} />}
        title={i18nKeys.QK_FILE_BOX}
      >
        {data && query.isFetching && <ActivityIndicator size="large" style={styles.spinner} />}
        <Loaded query={{ ...query, data }}>
          {(file) => (
            <>
              <FileCard file={file} />
              {file.category && <CategoryCard category={file.category} />}
              <InfoCard file={file} path={path} />
            </>
          )}
        </Loaded>
      </Page>
    </DirectoryDataProvider>
  );
}

/** The file itself: a press opens it. Some old files have no address. */
function FileCard({ file: { name: fileName, url, size } }: { file: FileBoxFile }) {
  const openFile = useOpenFile();
  return (
    <Card style={styles.card}>
      <Pressable
        accessibilityRole="button"
        disabled={!url}
        onPress={() =>
          url && void openFile({ fileName, uri: url, openElsewhere: () => openLink(url) })
        }
        style={({ pressed }) => [styles.file, pressed && styles.pressed]}
      >
        <FileIcon name={fileName} />
        <View style={styles.texts}>
          <Text variant="title">{fileName}</Text>
          <Text numberOfLines={1} style={styles.size}>
            {getHumanReadableSizeFromB(size)}
          </Text>
        </View>
      </Pressable>
    </Card>
  );
}

/** How guardians see the file. */
function CategoryCard({ category }: { category: FileBoxCategory }) {
  const { name, status, publicStartTime, publicEndTime, ...scope } = category;
  return (
    <FieldGroup>
      <FieldRow label={i18nKeys.QK_FILE_BOX_FILE_CATEGORY} value={name} />
      <FieldRow label={i18nKeys.QK_FILE_BOX_FILE_CATEGORY_STATUS}>
        <CategoryStatus status={status} />
      </FieldRow>
      {(publicStartTime || publicEndTime) && (
        <FieldRow label={i18nKeys.QK_FILE_BOX_CATEGORY_STATUS_PUBLIC_PERIOD}>
          <PublicPeriod hidePrefix {...{ publicStartTime, publicEndTime }} />
        </FieldRow>
      )}
      <FieldRow label={i18nKeys.QK_FILE_BOX_CATEGORY_STATUS_PUBLIC_SCOPE}>
        <PublicScope hidePrefix isEllipsis={false} {...scope} />
      </FieldRow>
    </FieldGroup>
  );
}

const writeTime = (time?: string | null) => (time ? dateFormat(time, 'yyyy/MM/dd HH:mm') : '');

const InfoCard = ({ file, path }: { file: FileBoxFileDetail; path: string }) => (
  <FieldGroup>
    <FieldRow label={i18nKeys.QK_FILE_BOX_PATH} value={path} />
    <FieldRow label={i18nKeys.QK_FILE_BOX_CREATOR} value={file.creatorName} />
    <FieldRow label={i18nKeys.QK_FILE_BOX_CREATOR_DATE} value={writeTime(file.createDate)} />
    <FieldRow label={i18nKeys.QK_FILE_BOX_UPDATER} value={file.updaterName} />
    <FieldRow label={i18nKeys.QK_FILE_BOX_UPDATE_DATE} value={writeTime(file.updateDate)} />
    <FieldRow isBelow label={i18nKeys.QK_REMARK} value={file.remark} />
  </FieldGroup>
);

const styles = StyleSheet.create({
  // The cards stay where they are when the file is loaded again.
  spinner: { position: 'absolute', zIndex: 1, top: 30, alignSelf: 'center' },
  card: { padding: 0 },
  file: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, padding: 15 },
  pressed: { opacity: 0.5 },
  texts: { flex: 1, gap: 4 },
  size: { color: colors.text.third, fontSize: font.size.xs },
});
