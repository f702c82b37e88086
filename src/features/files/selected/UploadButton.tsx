import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '@/components/Button';
import { i18nKeys } from '@/i18n';

export interface UploadButtonProps {
  disabled?: boolean;
  uploading?: boolean;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export const UploadButton = ({ uploading = false, ...props }: UploadButtonProps) => (
  <Button
    {...props}
    icon="zt-upload"
    loading={uploading}
    title={uploading ? i18nKeys.QK_PROCESSING : i18nKeys.QK_BUTTON_UPLOAD_ATT}
    type="outline"
  />
);
