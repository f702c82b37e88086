import { difference } from '@/common/collections';
import { CapsuleSelector } from '@/components/CapsuleSelector';
import { i18nKeys } from '@/i18n';

interface KindCapsulesProps<Id> {
  /** The chips after the one for all. */
  kinds: { id: Id; name: string }[];
  /** What a press on that one chooses. */
  allKinds: readonly Id[];
  selected: readonly Id[];
  onSelectedChange: (selected: Id[]) => void;
}

const all = { id: 'all', name: i18nKeys.QK_SELECT_ALL } as const;

/** Chips for kinds of entries, behind one that turns all of them on and off. */
export function KindCapsules<Id extends string | number>({
  kinds,
  allKinds,
  selected,
  onSelectedChange,
}: KindCapsulesProps<Id>) {
  const chips: { id: Id | 'all'; name: string }[] = [all, ...kinds];
  const chosen = kinds.map(({ id }) => id).filter((id) => selected.includes(id));
  const former: (Id | 'all')[] = chosen.length === kinds.length ? ['all', ...chosen] : chosen;

  function change(reported: (Id | 'all')[]) {
    if (difference(reported, former).includes('all')) return onSelectedChange([...allKinds]);
    const isNone = difference(former, reported).includes('all');
    const rest = kinds.map(({ id }) => id).filter((id) => reported.includes(id));
    onSelectedChange(isNone ? [] : rest);
  }
  return (
    <CapsuleSelector
      dataList={chips}
      onSelectedChange={(reported) => change(reported.map(({ id }) => id))}
      selected={former.map((id) => ({ id }))}
    />
  );
}
