/*
 * Builds the part of a file row that browsing and ticking have in common: the icon, the text lines
 * and, for search results, the folder path. The row components pass their props straight through,
 * and the path is worked out by getPath only when it is to be shown.
 */
import { Image, StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { getHumanReadableSizeFromB } from '@/common/fileSizes';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { getFileIcon } from '@/features/files';
import { CategoryStatus } from '../category';
import type { FileBoxFile } from '../types';
import { PathText } from './DirectoryPath';

/** The folder in which a file lies; empty when it cannot be told. */
export type GetPath = (file: FileBoxFile) => string;

/**
 * Both row components take exactly these props, so the list can swap one for the other without a
 * change to what it passes.
 */
export interface FileItemProps {
  file: FileBoxFile;
  /** Files of a search come from many folders. */
  isShowFilePath: boolean;
  getPath: GetPath;
}

/** What both kinds of file rows show of the file. */
export const FileText = ({ file, isShowFilePath, getPath }: FileItemProps) => (
  <>
    <FileIcon name={file.name} />
    <View style={styles.texts}>
      <FileContent file={file} />
      {isShowFilePath && <FilePath file={file} getPath={getPath} />}
    </View>
  </>
);

/**
 * Size sets width and height alike; without it the icon is 32 by 32.
 */
export const FileIcon = ({ name, size = 32 }: { name: string; size?: number }) => (
  <Image source={getFileIcon(name)} style={{ width: size, height: size }} />
);

function FileContent({ file }: { file: FileBoxFile }) {
  // A falsy categoryId hides the whole category line, whatever the name holds. The name is cut in
  // the middle when it is too long, so its end, with the file extension, stays readable.
  const { name, categoryId, categoryName, categoryStatus, createDate, size } = file;
  return (
    <>
      <Text ellipsizeMode="middle" numberOfLines={1} variant="row">
        {name}
      </Text>
      {!!categoryId && (
        <View style={styles.line}>
          <CategoryStatus status={categoryStatus} />
          <Text numberOfLines={1} style={[styles.detail, styles.category]}>
            {categoryName}
          </Text>
        </View>
      )}
      <View style={styles.line}>
        <Text style={[styles.detail, styles.date]}>
          {dateFormat(createDate, 'yyyy/MM/dd HH:mm')}
        </Text>
        <Text style={styles.detail}>{getHumanReadableSizeFromB(size)}</Text>
      </View>
    </>
  );
}

const FilePath = ({ file, getPath }: Omit<FileItemProps, 'isShowFilePath'>) => (
  <PathText path={getPath(file)} style={styles.path} />
);

/**
 * Because texts takes the width left by the icon, long names are cut instead of pushing the row
 * wider.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  detail: { color: colors.text.third, fontSize: font.size.xs },
  category: { flexShrink: 1 },
  date: { flex: 1 },
  path: { color: colors.text.link, fontSize: font.size.xs },
});
