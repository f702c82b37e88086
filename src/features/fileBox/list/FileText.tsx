import { StyleSheet, View } from 'react-native';
import type { FileBoxFile } from '../types';
import { FileContent } from './FileContent';
import { FileIcon } from './FileIcon';
import { FilePath, type GetPath } from './FilePath';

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

const styles = StyleSheet.create({ texts: { flex: 1, gap: 4 } });
