import { ScrollView } from 'react-native';
import type { DirectoryNode } from '../tree';
import { type DirectoryChoice, MoveableDirectoryItem } from './MoveableDirectoryItem';

interface MoveableDirectoryListProps extends DirectoryChoice {
  dataList: readonly DirectoryNode[];
}

export const MoveableDirectoryList = ({ dataList, ...choice }: MoveableDirectoryListProps) => (
  <ScrollView>
    {dataList.map((directory) => (
      <MoveableDirectoryItem key={directory.data.id} directory={directory} {...choice} />
    ))}
  </ScrollView>
);
