import { Pressable, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { ChoiceMark } from '@/components/BottomSheet';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { DirectoryNode } from '../types';
import { DirectoryIcon } from './DirectoryPath';
import { useFileBoxSelector } from './FileBoxSelectorProvider';
import { useFileMenu } from './FileMenuProvider';
import { type FileItemProps, FileText } from './FileText';

interface DirectoryItemProps {
  directory: DirectoryNode;
  onChangeDirectory: (directory: DirectoryNode) => void;
}

export const DirectoryItem = ({ directory, onChangeDirectory }: DirectoryItemProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => onChangeDirectory(directory)}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={styles.folder}>
      <DirectoryIcon directory={directory} />
    </View>
    <Text numberOfLines={2} style={styles.name} variant="row">
      {directory.data.name}
    </Text>
  </Pressable>
);

/** A file of the file box: its text opens it, the dots at its side open what can be done with it. */
export function FileDisplayItem(props: FileItemProps) {
  const { file } = props;
  const translate = useTranslate();
  const { openDetail, openMenu, deletingIds } = useFileMenu();
  return (
    <View style={styles.item}>
      <Pressable
        accessibilityRole="button"
        onPress={() => openDetail(file)}
        style={({ pressed }) => [styles.row, styles.file, pressed && styles.pressed]}
      >
        <FileText {...props} />
      </Pressable>
      {deletingIds.includes(file.id) ? (
        <ActivityIndicator style={styles.more} />
      ) : (
        <Pressable
          accessibilityLabel={`${translate(i18nKeys.QK_OPEN_MENU)} ${file.name}`}
          accessibilityRole="button"
          onPress={() => openMenu(file)}
          style={({ pressed }) => [styles.more, pressed && styles.pressed]}
        >
          <Icon name="more" size={22} />
        </Pressable>
      )}
    </View>
  );
}

/** A file that can be ticked, anywhere on its row. */
export function FileSelectItem(props: FileItemProps) {
  const { file } = props;
  const { isSelector, selectedFiles, setSelectedFiles } = useFileBoxSelector();
  const others = selectedFiles.filter(({ id }) => id !== file.id);
  const isTicked = others.length < selectedFiles.length;
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isTicked}
      disabled={!isSelector}
      onPress={() => setSelectedFiles(isTicked ? others : [...selectedFiles, file])}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <FileText {...props} />
      <ChoiceMark isChosen={isTicked} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 15,
    paddingVertical: 10,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  // As wide as the picture of a file, so that all names stand in one column.
  folder: { width: 32, alignItems: 'center' },
  name: { flex: 1, minWidth: 0 },
  item: { flexDirection: 'row' },
  file: { flex: 1, paddingRight: 0 },
  more: { width: 52, alignItems: 'center', justifyContent: 'center' },
});
