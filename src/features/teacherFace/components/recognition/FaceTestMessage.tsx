import { colors } from '@/components/tokens';
import { Banner } from '../overlay/Banner';

interface FaceTestMessageProps {
  message: string;
  isSuccess: boolean;
}

export const FaceTestMessage = ({ message, isSuccess }: FaceTestMessageProps) => (
  <Banner
    backgroundColor={isSuccess ? colors.icon.success : colors.background.delete}
    gap={10}
    icon={isSuccess ? 'zp-checkmark-outline' : 'zt-cry-face'}
    message={message}
  />
);
