/*
 * Draws a browsing row with two press areas side by side, so that a press on the dots does not
 * also open the file. Both actions and the list of running deletions come from the menu context,
 * which the rows of a list share.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Icon } from '@/components/Icon';
import { i18nKeys, useTranslate } from '@/i18n';
import { useFileMenu } from './FileMenuProvider';
import { type FileItemProps, FileText } from './FileText';
import { rowStyles } from './rowStyle';

/** A file of the file box: its text opens it, the dots at its side open what can be done with it. */
export function FileDisplayItem({ file, isShowFilePath, getPath }: FileItemProps) {
  const translate = useTranslate();
  // While the file's id is in deletingIds, a spinner takes the place of the dots, so its menu
  // cannot be opened from the row a second time; the text can still be pressed.
  const { openDetail, openMenu, deletingIds } = useFileMenu();
  return (
    <View style={styles.item}>
      <Pressable
        accessibilityRole="button"
        onPress={() => openDetail(file)}
        style={({ pressed }) => [rowStyles.row, styles.file, pressed && rowStyles.pressed]}
      >
        <FileText file={file} getPath={getPath} isShowFilePath={isShowFilePath} />
      </Pressable>
      {deletingIds.includes(file.id) ? (
        <ActivityIndicator style={styles.more} />
      ) : (
        <Pressable
          accessibilityLabel={`${translate(i18nKeys.QK_OPEN_MENU)} ${file.name}`}
          accessibilityRole="button"
          onPress={() => openMenu(file)}
          style={({ pressed }) => [styles.more, pressed && rowStyles.pressed]}
        >
          <Icon name="more" size={22} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The spinner and the dots share the style more, so the text keeps its width when one replaces the
 * other.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  file: { flex: 1, paddingRight: 0 },
  more: { width: 52, alignItems: 'center', justifyContent: 'center' },
});
