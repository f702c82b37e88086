import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '@/components/Button';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { useSelectFile } from '../picking/useSelectFile';
import type { PickedFile } from '../types';

interface UploadButtonProps {
  disabled?: boolean;
  uploading?: boolean;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Sets the ways to add files apart from the files that stand before them. */
export const addingTheme = { titleColor: colors.text.link };

export const UploadButton = ({ uploading = false, ...props }: UploadButtonProps) => (
  <Button
    {...props}
    icon="zt-upload"
    loading={uploading}
    theme={addingTheme}
    title={uploading ? i18nKeys.QK_PROCESSING : i18nKeys.QK_BUTTON_UPLOAD_ATT}
    type="outline"
  />
);

interface LocalFilesSelectorProps extends Omit<UploadButtonProps, 'onPress'> {
  onOk: (files: PickedFile[]) => void;
}

/** The button that lets the user choose documents of the device. */
export function LocalFilesSelector({ onOk, ...button }: LocalFilesSelectorProps) {
  const selectFiles = useSelectFile({ selectFileCallback: onOk });
  return <UploadButton {...button} onPress={() => void selectFiles()} />;
}
