import { useState } from 'react';
import { useConfirm } from '@/components/alerts';
import type { KidAttendance } from '@/core/records/classRecords';
import { i18nKeys } from '@/i18n';

/** A kid whose state may have been set to "not a number": nothing shall be recorded. */
export type EditedKid = Omit<KidAttendance, 'attendState'> & { attendState?: number | null };

interface Edit {
  kids: EditedKid[];
  /** What the teacher has chosen since the last save, by the kid's id. */
  chosen: ReadonlyMap<number, number>;
}

/**
 * Whether a choice says anything new. The list may hold what a colleague has recorded meanwhile, which
 * a kid without a state does not take away.
 */
function isNew({ id, attendState }: EditedKid, loaded: readonly KidAttendance[]) {
  const before = loaded.find((kid) => kid.id === id)?.attendState;
  return Number.isInteger(attendState) ? attendState !== before : !Number.isInteger(before);
}

/** What was chosen after a save had begun, or nothing. */
function keepLater(edit: Edit | undefined, saved: Edit['chosen']): Edit | undefined {
  if (!edit) return undefined;
  const later = [...edit.chosen].filter(([id, state]) => !Object.is(state, saved.get(id)));
  return later.length > 0 ? { ...edit, chosen: new Map(later) } : undefined;
}

/** The states while they are being edited. */
export function useAttendEdit(loaded: KidAttendance[]) {
  const [edit, setEdit] = useState<Edit>();
  return {
    isEdit: edit !== undefined,
    kids: edit?.kids ?? loaded,
    start: () => setEdit({ kids: loaded, chosen: new Map() }),
    stop: () => setEdit(undefined),
    choose: (kidId: number, attendState: number) =>
      setEdit(
        (last) =>
          last && {
            kids: last.kids.map((kid) => (kid.id === kidId ? { ...kid, attendState } : kid)),
            chosen: new Map(last.chosen).set(kidId, attendState),
          },
      ),
    /** The kids to save, and what to do once they are saved. */
    getChanges() {
      const { kids = [], chosen = new Map() } = edit ?? {};
      return {
        changed: kids.filter((kid) => chosen.has(kid.id) && isNew(kid, loaded)),
        onSaved: () => setEdit((last) => keepLater(last, chosen)),
      };
    },
  };
}

/** Asks before the chosen states are lost. */
export const useConfirmExitEdit = () =>
  useConfirm(i18nKeys.ATTENDANCE_GO_BACK_TITLE, i18nKeys.ATTENDANCE_GO_BACK_BODY);
