import { FieldGroup, FieldRow } from '@/components/Card';
import type { KidCustomizeItem, KidRecord } from '@/core/records/kids';
import { i18nKeys } from '@/i18n';
import { buildCustomize } from '../kidTexts';
import { useHideInfZt } from '../queries';

interface CustomRowsProps {
  items?: readonly KidCustomizeItem[];
  kid: KidRecord;
}

/** The fields that the institution has named itself. */
export function CustomRows({ items = [], kid }: CustomRowsProps) {
  const hideInfZt = useHideInfZt();
  const fields = buildCustomize(items, kid);
  if (fields.length === 0) return null;
  return (
    <FieldGroup>
      {fields.map(({ caption, value }, index) => (
        <FieldRow
          key={index}
          label={caption}
          value={hideInfZt ? i18nKeys.QK_HIDE_DISPLAY : value}
        />
      ))}
    </FieldGroup>
  );
}
