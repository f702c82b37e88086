import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAlert } from '@/components/alerts';
import { i18nKeys } from '@/i18n';
import { FileCategoryOverlay, useOperateFileCategory } from '../category';
import { FileMoveOverlay } from '../move';
import { OverlayContainer, useQKFileMangePermission } from '../sheet';
import type { FileBoxFile } from '../types';
import { type MenuEntry, MenuRow, MENU_ROW_HEIGHT } from './MenuRow';
import { openFileUrl } from './openFileUrl';

interface FileMenuOverlayProps {
  visible: boolean;
  file: FileBoxFile;
  onGotoDetail: () => void;
  onClose: () => void;
  onDeleteFile: (file: FileBoxFile) => void;
  /** The folder in which the file lies, as the user reads it. */
  getPath: (file: FileBoxFile) => string | undefined;
}

/** What can be done with a file, and the sheets that this opens. */
export function FileMenuOverlay({
  visible,
  file,
  onGotoDetail,
  onClose,
  onDeleteFile,
  getPath,
}: FileMenuOverlayProps) {
  const alert = useAlert();
  const { isQkFileBoxAdmin, checkPermission } = useQKFileMangePermission();
  const { unMarkFileCategory } = useOperateFileCategory();
  const [sheet, setSheet] = useState<'move' | 'category'>();
  const closeSheet = () => setSheet(undefined);

  const stopPublication = () =>
    unMarkFileCategory(file, file.categoryName ?? '', () =>
      alert({ message: i18nKeys.QK_FILE_BOX_UPDATE_CATEGORY_SUCCESS }),
    );
  const entries: MenuEntry[] = [
    { text: i18nKeys.QK_FILE_BOX_DETAIL_MENU, icon: 'zt-detail-information', run: onGotoDetail },
    {
      text: i18nKeys.QK_FILE_BOX_MOVE_MENU,
      icon: 'zt-move-to',
      run: () => checkPermission(file.creatorId) && setSheet('move'),
    },
    {
      text: i18nKeys.QK_FILE_BOX_DELETE_MENU,
      icon: 'delete2',
      iconSize: 22,
      run: () => checkPermission(file.creatorId) && onDeleteFile(file),
    },
    {
      text: i18nKeys.QK_FILE_BOX_DOWNLOAD_MENU,
      icon: 'zt-download',
      run: () => openFileUrl(file),
    },
  ];
  if (isQkFileBoxAdmin) {
    entries.push(
      {
        text: i18nKeys.QK_FILE_BOX_SET_CATEGORY_MENU,
        icon: 'zt-publish',
        run: () => setSheet('category'),
      },
      {
        text: i18nKeys.QK_FILE_BOX_DELETE_CATEGORY_MENU,
        icon: 'zt-cancel-publish',
        run: stopPublication,
      },
    );
  }
  return (
    <>
      <OverlayContainer
        containerStyle={{ height: MENU_ROW_HEIGHT * entries.length + 65 }}
        hasCancelBtn={false}
        hasOkBtn={false}
        onClose={onClose}
        title={file.name}
        visible={visible}
      >
        <View accessibilityRole="menu" style={styles.entries}>
          {entries.map((entry) => (
            <MenuRow
              key={entry.text}
              entry={entry}
              onPress={() => {
                onClose();
                entry.run();
              }}
            />
          ))}
        </View>
      </OverlayContainer>
      <FileMoveOverlay
        file={file}
        onClose={closeSheet}
        path={getPath(file) ?? ''}
        visible={sheet === 'move'}
      />
      {isQkFileBoxAdmin && (
        <FileCategoryOverlay file={file} onClose={closeSheet} visible={sheet === 'category'} />
      )}
    </>
  );
}

// The first line lies on that of the title.
const styles = StyleSheet.create({ entries: { marginTop: -1 } });
