/*
 * Puts the two folder trees in tabs, one FileBoxList for each. The tree data is loaded once above
 * the tabs, while every scene has its own root directory provider, so changing tabs does not mix
 * up the open folders. Each list leaves its handle in a map under its route key, and the handle
 * given to the parent forwards to the list of the current tab.
 */
import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from '@/components/SafeAreaView';
import { TabView } from '@/components/TabView';
import { colors, column } from '@/components/tokens';
import { QK_FILE_BOX_TAB_VIEW_ROUTES } from '../constants';
import type { FileBoxFile } from '../types';
import { DirectoryDataProvider, RootDirectoryProvider } from './directories';
import { FileBoxList, type FileBoxListHandle } from './FileBoxList';

interface FixBoxTabViewProps {
  isSelector: boolean;
  HeaderComponent: ReactNode;
  onFilesSelectComplete?: (files: FileBoxFile[]) => void;
  /** Takes the handle of the list that shows. */
  fileBoxListRef?: Ref<FileBoxListHandle>;
}

/** The staff's folders and the system's, each with a place of its own. */
export function FixBoxTabView({
  isSelector,
  HeaderComponent,
  onFilesSelectComplete,
  fileBoxListRef,
}: FixBoxTabViewProps) {
  const [index, setIndex] = useState(0);
  // A ref and not state, since storing a handle must not cause another render.
  const lists = useRef(new Map<string, FileBoxListHandle>());
  // An index without a route gives an empty key, for which the map has no list.
  const shownKey = QK_FILE_BOX_TAB_VIEW_ROUTES[index]?.key ?? '';

  // Rebuilt after each render, so it follows shownKey when the tab changes. If that list has not
  // mounted yet the answer is false, the same as at a root folder.
  useImperativeHandle(fileBoxListRef, () => ({
    gotoParentDirectory: () => lists.current.get(shownKey)?.gotoParentDirectory() ?? false,
  }));

  return (
    <DirectoryDataProvider>
      <SafeAreaView style={styles.page}>
        {HeaderComponent}
        <TabView
          navigationState={{ index, routes: QK_FILE_BOX_TAB_VIEW_ROUTES }}
          onIndexChange={setIndex}
          renderScene={({ route }) => (
            <View style={styles.ground}>
              <View style={[column.page, styles.column]}>
                <RootDirectoryProvider rootType={route.key}>
                  <FileBoxList
                    ref={(list) => {
                      // The lists renew their handles as they render, and React passes null here
                      // when it detaches the old one. Null is skipped, and the new handle then
                      // overwrites the entry of the same key.
                      if (list) lists.current.set(route.key, list);
                    }}
                    isSelector={isSelector}
                    onFilesSelectComplete={onFilesSelectComplete}
                    rootType={route.key}
                  />
                </RootDirectoryProvider>
              </View>
            </View>
          )}
        />
      </SafeAreaView>
    </DirectoryDataProvider>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.background.primary },
  // Beside the column, where there is room.
  ground: { flex: 1, backgroundColor: colors.background.secondary },
  column: { flex: 1, backgroundColor: colors.background.primary },
});
