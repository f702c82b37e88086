import { View } from 'react-native';
import { SheetRow } from '@/components/BottomSheet';
import type { GlyphName } from '@/components/Icon';
import { i18nKeys } from '@/i18n';
import type { FileBoxFile } from '../types';
import { OverlayContainer } from './OverlayContainer';
import { useFileActions } from './useFileActions';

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
  const actions = useFileActions({ file, path: getPath(file) ?? '' });
  const entries: MenuEntry[] = [
    { text: i18nKeys.QK_FILE_BOX_DETAIL_MENU, icon: 'zt-detail-information', run: onGotoDetail },
    { text: i18nKeys.QK_FILE_BOX_MOVE_MENU, icon: 'zt-move-to', run: actions.move },
    {
      text: i18nKeys.QK_FILE_BOX_DELETE_MENU,
      icon: 'delete2',
      run: () => actions.checkPermission() && onDeleteFile(file),
    },
    { text: i18nKeys.QK_FILE_BOX_DOWNLOAD_MENU, icon: 'zt-download', run: actions.download },
  ];
  if (actions.isQkFileBoxAdmin) {
    entries.push(
      {
        text: i18nKeys.QK_FILE_BOX_SET_CATEGORY_MENU,
        icon: 'zt-publish',
        run: actions.setCategory,
      },
      {
        text: i18nKeys.QK_FILE_BOX_DELETE_CATEGORY_MENU,
        icon: 'zt-cancel-publish',
        run: actions.stopPublication,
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
      {actions.sheets}
    </>
  );
}
