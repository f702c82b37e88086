import { StyleSheet } from 'react-native';
import { colors, font } from '@/components/tokens';
import { PathText } from '../tree';
import type { FileBoxFile } from '../types';

interface FilePathProps {
  file: FileBoxFile;
  getPath: GetPath;
}

/** The folder in which a file lies; empty when it cannot be told. */
export type GetPath = (file: FileBoxFile) => string;

export const FilePath = ({ file, getPath }: FilePathProps) => (
  <PathText path={getPath(file)} style={styles.path} />
);

const styles = StyleSheet.create({
  path: { color: colors.text.link, fontSize: font.size.xs },
});
