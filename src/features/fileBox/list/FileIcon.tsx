/*
 * Shows the picture that getFileIcon picks for a file name, at a fixed 32 by 32.
 */
import { Image, StyleSheet } from 'react-native';
import { getFileIcon } from '@/features/files';

export const FileIcon = ({ name }: { name: string }) => (
  <Image source={getFileIcon(name)} style={styles.icon} />
);

const styles = StyleSheet.create({ icon: { width: 32, height: 32 } });
