import { dateFormat } from '@/common/dates';
import { FieldGroup, FieldRow } from '@/components/Card';
import { useToday } from '@/core/hooks';
import { useNavigation, useRouteParams } from '@/core/navigation';
import type { KidCustomizeItem, KidRecord } from '@/core/records/kids';
import { i18nKeys, useTranslate } from '@/i18n';
import { buildCustomize, calcKidAgeString } from '../kidTexts';
import { useHideInfZt } from '../queries';
import type { KidDetailRecord } from '../types';

/** When the kid was born, and where the kid belongs and lives. */
export function BasicRows({ kid, year }: { kid: KidDetailRecord; year: number }) {
  const navigation = useNavigation();
  const { currentClassId } = useRouteParams<'kidDetail'>();
  const hideInfZt = useHideInfZt();
  const current = kid.kidClasses?.find(
    (entry) => entry.classId === currentClassId && entry.class.classType === 1,
  );
  return (
    <FieldGroup>
      <FieldRow
        label={i18nKeys.KID_MANAGEMENT_TITLE_BIRTHDAY}
        value={useBirthdayText(kid.birthday)}
      />
      <FieldRow
        label={i18nKeys.KID_MANAGEMENT_TITLE_CLASS}
        onPress={() => navigation.navigate('kidClassesDetail', { kid, year })}
        value={current?.class.name}
      />
      <FieldRow
        label={i18nKeys.KID_MANAGEMENT_TITLE_ADDRESS}
        value={hideInfZt ? i18nKeys.QK_HIDE_DISPLAY : kid.address1}
      />
    </FieldGroup>
  );
}

/** "2022/05/03(4才)" */
function useBirthdayText(birthday?: string | null): string {
  const translate = useTranslate();
  const today = useToday();
  if (!birthday) return '';
  return dateFormat(birthday, 'yyyy/MM/dd') + calcKidAgeString(birthday, today, translate);
}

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
