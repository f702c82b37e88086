import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { DirectoryNode } from '../types';
import { headCut } from './headCut';

/** The folders of the system differ in colour, those with others inside in shape. */
export const DirectoryIcon = ({ directory }: { directory: DirectoryNode }) => (
  <Icon
    color={directory.data.isSystem ? '#579DDB' : '#FFCC66'}
    name={directory.children ? 'zt-folder-root' : 'zt-folder'}
    size={28}
  />
);

interface PathTextProps {
  path: string;
  style?: StyleProp<TextStyle>;
}

/** A path on one line. Where it does not fit, its beginning goes: the folder at its end tells more. */
export const PathText = ({ path, style }: PathTextProps) => (
  <Text ellipsizeMode="head" numberOfLines={1} style={[style, headCut.style]}>
    {headCut.isolate(path)}
  </Text>
);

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
