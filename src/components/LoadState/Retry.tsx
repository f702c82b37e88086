import { Button } from '@/components/Button';
import { i18nKeys } from '@/i18n';

export interface RetryProps {
  onRetry: () => unknown;
}

export const Retry = ({ onRetry }: RetryProps) => (
  <Button
    icon="zt-synchronize"
    onPress={() => void onRetry()}
    title={i18nKeys.QK_RELOAD}
    type="outline"
  />
);
