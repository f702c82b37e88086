import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { ChoiceMark } from '../sheet';
import { DirectoryIcon, type DirectoryNode } from '../tree';

export interface DirectoryChoice {
  /** Opens a folder that has others inside. */
  onChangeDirectory: (directory: DirectoryNode) => void;
  selectedDirectory?: DirectoryNode;
  setSelectedDirectory: (directory: DirectoryNode) => void;
}

/** A folder that can be opened at its name and chosen at its mark. Without folders inside, all of it chooses. */
export function MoveableDirectoryItem({
  directory,
  onChangeDirectory,
  selectedDirectory,
  setSelectedDirectory,
}: DirectoryChoice & { directory: DirectoryNode }) {
  const { id, name } = directory.data;
  const isChosen = selectedDirectory?.data.id === id;
  const label = (
    <>
      <DirectoryIcon directory={directory} />
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </>
  );
  return (
    <View style={styles.row}>
      {directory.children && (
        <Pressable
          accessibilityRole="button"
          onPress={() => onChangeDirectory(directory)}
          style={({ pressed }) => [styles.open, pressed && styles.pressed]}
        >
          {label}
        </Pressable>
      )}
      <Pressable
        accessibilityLabel={name}
        accessibilityRole="radio"
        aria-checked={isChosen}
        onPress={() => setSelectedDirectory(directory)}
        style={({ pressed }) => [
          styles.choose,
          !directory.children && styles.open,
          pressed && styles.pressed,
        ]}
      >
        {!directory.children && label}
        <ChoiceMark isChosen={isChosen} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: 50,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  open: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 15 },
  name: { flex: 1 },
  choose: { minWidth: 60, alignItems: 'flex-end', justifyContent: 'center', paddingRight: 15 },
  pressed: { backgroundColor: colors.background.blueItem },
});
