/*
 * Draws a row that works as a checkbox for one file, reading and replacing the shared selection in
 * the context.
 */
import { Pressable } from 'react-native';
import { ChoiceMark } from '../sheet';
import { useFileBoxSelector } from './FileBoxSelectorProvider';
import { type FileItemProps, FileText } from './FileText';
import { rowStyles } from './rowStyle';

/** A file that can be ticked, anywhere on its row. */
export function FileSelectItem({ file, isShowFilePath, getPath }: FileItemProps) {
  const { isSelector, selectedFiles, setSelectedFiles } = useFileBoxSelector();
  // Files are compared by id, so a reloaded copy still counts as ticked. With 3 and 8 ticked, file
  // 8 leaves [3], which is shorter, and a press stores [3]; file 5 leaves both, and a press
  // appends it as [3, 8, 5], which keeps the ticking order.
  const others = selectedFiles.filter(({ id }) => id !== file.id);
  const isTicked = others.length < selectedFiles.length;
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isTicked}
      disabled={!isSelector}
      onPress={() => setSelectedFiles(isTicked ? others : [...selectedFiles, file])}
      style={({ pressed }) => [rowStyles.row, pressed && rowStyles.pressed]}
    >
      <FileText file={file} getPath={getPath} isShowFilePath={isShowFilePath} />
      <ChoiceMark isChosen={isTicked} />
    </Pressable>
  );
}
