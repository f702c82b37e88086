import { useState } from 'react';
import { View } from 'react-native';
import { useAlert } from '@/components/alerts';
import { SheetRow } from '@/components/BottomSheet';
import type { GlyphName } from '@/components/Icon';
import { openLink } from '@/core/openLink';
import { i18nKeys } from '@/i18n';
import { useOperateFileCategory } from '../mutations/useOperateFileCategory';
import type { FileBoxFile } from '../types';
import { useQKFileMangePermission } from '../useQKFileMangePermission';
import { FileCategoryOverlay } from './FileCategoryOverlay';
import { FileMoveOverlay } from './FileMoveOverlay';
import { OverlayContainer } from './OverlayContainer';

interface MenuEntry {
  text: string;
  icon: GlyphName;
  run: () => unknown;
}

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
      run: () => checkPermission(file.creatorId) && onDeleteFile(file),
    },
    {
      text: i18nKeys.QK_FILE_BOX_DOWNLOAD_MENU,
      icon: 'zt-download',
      // Some old files have no address.
      run: () => file.url && openLink(file.url),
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
      <OverlayContainer onClose={onClose} title={file.name} visible={visible}>
        <View accessibilityRole="menu">
          {entries.map(({ text, icon, run }) => (
            <SheetRow
              key={text}
              icon={icon}
              onPress={() => {
                onClose();
                run();
              }}
              title={text}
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
