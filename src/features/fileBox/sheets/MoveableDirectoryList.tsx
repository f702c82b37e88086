import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { ChoiceMark } from '@/components/BottomSheet';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { DirectoryIcon } from '../list/DirectoryPath';
import type { DirectoryNode } from '../types';

interface DirectoryChoice {
  /** Opens a folder that has others inside. */
  onChangeDirectory: (directory: DirectoryNode) => void;
  selectedDirectory?: DirectoryNode;
  setSelectedDirectory: (directory: DirectoryNode) => void;
}

interface MoveableDirectoryListProps extends DirectoryChoice {
  dataList: readonly DirectoryNode[];
}

/** The folders into which a file can be moved. */
export const MoveableDirectoryList = ({ dataList, ...choice }: MoveableDirectoryListProps) => (
  <ScrollView>
    {dataList.map((directory) => (
      <MoveableDirectoryItem key={directory.data.id} directory={directory} {...choice} />
    ))}
  </ScrollView>
);

interface MoveableDirectoryItemProps extends DirectoryChoice {
  directory: DirectoryNode;
}

/** A folder is opened at its name and chosen at its mark. Without folders inside, all of it chooses. */
function MoveableDirectoryItem({
  directory,
  onChangeDirectory,
  selectedDirectory,
  setSelectedDirectory,
}: MoveableDirectoryItemProps) {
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
  name: { flex: 1, minWidth: 0 },
  choose: { minWidth: 60, alignItems: 'flex-end', justifyContent: 'center', paddingRight: 15 },
  pressed: { backgroundColor: colors.background.blueItem },
});
