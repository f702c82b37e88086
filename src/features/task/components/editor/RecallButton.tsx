import { useConfirm } from '@/components/alerts';
import { MainButton } from '@/components/Button';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface RecallButtonProps {
  /** What is lost, as a text key. */
  message: string;
  disabled?: boolean;
  loading: boolean;
  onConfirm: () => void;
}

/** Deletes what somebody has sent, after asking. */
export function RecallButton({ message, disabled, loading, onConfirm }: RecallButtonProps) {
  const confirm = useConfirm(i18nKeys.QK_DELETE, message);
  return (
    <MainButton
      disabled={disabled}
      loading={loading}
      onPress={() => confirm(onConfirm)}
      theme={theme}
      title={i18nKeys.QK_RECALL}
      type="outline"
    />
  );
}

const theme = { titleColor: colors.text.delete, outlineColor: colors.text.delete };
