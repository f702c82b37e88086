import { FieldGroup, FieldRow } from '@/components/Card';
import { Switch } from '@/components/Switch';
import { useHeld } from '@/core/hooks';
import { i18nKeys, useTranslate } from '@/i18n';
import { FlagRow } from '../../../components/FlagRow';
import { useUpdateApplyRecordStopStatus } from '../../../mutations';
import type { ApplySnapListResult } from '../../../types';

interface RecordStopPanelProps {
  recordId: number;
  record: ApplySnapListResult;
  canApply: boolean;
  initStopped: boolean;
}

const label = i18nKeys.APPLY_MANAGEMENT_APPLY_HAS_STOP;
const theme = { trackOnColor: '#ef473a' };

/** Closes the item for new applications; the switch turns at once, and back when that fails. */
export function RecordStopPanel({ recordId, record, canApply, initStopped }: RecordStopPanelProps) {
  const translate = useTranslate();
  const [isStopped, setIsStopped] = useHeld(true, initStopped, () => initStopped);
  const { mutate, isLoading } = useUpdateApplyRecordStopStatus();
  function change() {
    const stopped = !isStopped;
    setIsStopped(stopped);
    mutate(
      { body: { idList: [recordId], stopped }, record },
      { onError: () => setIsStopped(!stopped) },
    );
  }
  return (
    <FieldGroup>
      {canApply ? (
        <FieldRow label={label}>
          <Switch
            accessibilityLabel={translate(label)}
            disabled={isLoading}
            onValueChange={change}
            theme={theme}
            value={isStopped}
          />
        </FieldRow>
      ) : (
        <FlagRow label={label} value={isStopped} />
      )}
    </FieldGroup>
  );
}
