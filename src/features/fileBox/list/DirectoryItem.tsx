/*
 * Shows one folder of a list as a pressable row with its icon and name. A press hands over the
 * whole node rather than an id, so the receiver can go on from it within the tree.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { DirectoryIcon, type DirectoryNode } from '../tree';
import { rowStyles } from './rowStyle';

interface DirectoryItemProps {
  directory: DirectoryNode;
  onChangeDirectory: (directory: DirectoryNode) => void;
}

export const DirectoryItem = ({ directory, onChangeDirectory }: DirectoryItemProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => onChangeDirectory(directory)}
    style={({ pressed }) => [rowStyles.row, pressed && rowStyles.pressed]}
  >
    <View style={styles.icon}>
      <DirectoryIcon directory={directory} />
    </View>
    <Text numberOfLines={2} style={styles.name}>
      {directory.data.name}
    </Text>
  </Pressable>
);

/**
 * The fixed width centres each icon in the same space, so that the names line up from row to row.
 */
const styles = StyleSheet.create({
  icon: { width: 32, alignItems: 'center' },
  name: { flex: 1, fontSize: font.size.l },
});
