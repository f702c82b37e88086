import { FieldGroup, FieldRow } from '@/components/Card';
import { useCocListQuery } from '@/core/records/classes';
import { useDataRepositoryDetailQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { ValueBlock } from '../../../components/ValueBlock';
import type { ApplyGroup } from '../../../types';

/** Whose parents see the item. */
export function RecordPublicPanel({ group }: { group: ApplyGroup }) {
  const { data: places = [] } = useCocListQuery();
  const { data: kinds = [] } = useDataRepositoryDetailQuery('ninteikubun');
  const { groupObjects, groupNinteikubuns } = group;
  // A class and a club may have one id.
  const isPublishedTo = ({ id, type }: (typeof places)[number]) =>
    groupObjects.some(({ classId, clubId }) =>
      classId ? type === 'class' && id === classId : type === 'club' && id === clubId,
    );
  const placeNames = places.filter(isPublishedTo).map(({ name }) => name);
  const kindNames = kinds
    .filter(({ id }) => groupNinteikubuns.some(({ ninteikubunId }) => id === ninteikubunId))
    .map(({ value }) => value);
  return (
    <FieldGroup>
      <FieldRow label={i18nKeys.APPLY_MANAGEMENT_APPLY_PUBLIC_RANGE_COC}>
        <ValueBlock>{placeNames.join('、')}</ValueBlock>
      </FieldRow>
      <FieldRow label={i18nKeys.APPLY_MANAGEMENT_APPLY_PUBLIC_RANGE_NIN}>
        <ValueBlock>{kindNames.join('、')}</ValueBlock>
      </FieldRow>
    </FieldGroup>
  );
}
