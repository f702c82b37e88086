/*
 * Draws one row with the path text on the left and a button to the parent folder on the right. It
 * keeps no state: the owner passes in the open folder and gets the parent through
 * onChangeDirectory.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { DirectoryNode } from './getPathInfo';
import { PathText } from './PathText';

/**
 * At a root, directory.parent gives nothing, so the callback gets undefined. An owner that wants
 * to stop there sets disabledGoParent; the row does not work it out from the folder.
 */
interface DirectoryPathProps {
  fullPathName: string;
  directory?: DirectoryNode;
  /** Gets the parent of the folder; nothing above a root. */
  onChangeDirectory: (parent?: DirectoryNode) => void;
  disabledGoParent?: boolean;
}

/** Where the user is in the folder tree, and the way up. */
export const DirectoryPath = ({
  fullPathName,
  directory,
  onChangeDirectory,
  disabledGoParent = false,
}: DirectoryPathProps) => (
  <View style={styles.row}>
    <View style={styles.path}>
      <PathText path={fullPathName} style={styles.text} />
    </View>
    <Button
      disabled={disabledGoParent}
      icon="zt-return-to-previous"
      onPress={() => onChangeDirectory(directory?.parent)}
      theme={theme}
      title={i18nKeys.QK_FILE_BOX_PARENT_DIRECTORY}
      type="clear"
    />
  </View>
);

/**
 * Made once outside the component, so the button gets the same object on every render.
 */
const theme = { titleColor: colors.text.link };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingLeft: 15,
    backgroundColor: colors.background.secondary,
  },
  path: { flex: 1 },
  text: { color: colors.text.secondary, fontWeight: font.weight.bold },
});
