import { FieldRow } from '@/components/Card';
import { i18nKeys } from '@/i18n';
import type { ApplySnapDetail } from '../types';

interface HealthRowsProps {
  snap: Pick<ApplySnapDetail, 'allergyRecords' | 'pastMedicalRecords'>;
}

/** What must not be forgotten about the kid, whatever it comes for. */
export const HealthRows = ({ snap: { allergyRecords, pastMedicalRecords } }: HealthRowsProps) => (
  <>
    <FieldRow
      isBelow
      label={i18nKeys.APPLY_MANAGEMENT_APPLY_ALLERGY_LABEL}
      value={allergyRecords?.join('、')}
    />
    <FieldRow
      isBelow
      label={i18nKeys.APPLY_MANAGEMENT_APPLY_PAST_MEDICAL_LABEL}
      value={pastMedicalRecords?.join('、')}
    />
  </>
);
