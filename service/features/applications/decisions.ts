/*
 * Moves applications between their states after checking that the step is allowed. `changeStatus`
 * is the way in: a body without `snapIdList` concerns one day of a monthly application and goes to
 * `changeMonth`, which keeps a list of cancelled days. Otherwise the one application named gets
 * the new status, if `origins` lists its present one. The checks come before the writes, so a
 * refused request changes nothing.
 */
import { dayText } from '../../data/dates.ts';
import type { NurseryData } from '../../data/index.ts';
import type { Institution } from '../../data/institutions.ts';
import { findOne } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import { type Shaped, WrongRequest } from '../../shapes.ts';
import type { statusChange } from './forms.ts';
import { snapStatus } from './items.ts';

type Change = Shaped<typeof statusChange>;

const { applying, approved, rejected, cancelled } = snapStatus;

/** From which states an application gets into another one. */
const origins: Record<Change['status'], readonly Change['status'][]> = {
  [applying]: [approved, rejected, cancelled],
  [approved]: [applying],
  [rejected]: [applying],
  [cancelled]: [applying, approved],
};

/**
 * An absent list, an empty one and one with two ids all throw.
 */
const onlyOne = (ids: number[] | undefined, name: string) => {
  const [id, ...others] = ids ?? [];
  if (id === undefined || others.length > 0) throw new WrongRequest(`${name} should hold one id`);
  return id;
};

/** Cancels a monthly application for one day, or takes that back. */
function changeMonth(data: NurseryData, body: Change, institution: Institution) {
  const id = onlyOne(body.monthlySnapList, 'monthlySnapList');
  const snap = findOne(data.applyMonthlySnaps, id, institution);
  if (!snap || !body.usedDay) throw new WrongRequest('There is no such monthly application.');
  // Days are kept as text without a time, so a cancelled day is found again whatever hour
  // `usedDay` carries.
  const day = dayText(new Date(body.usedDay));
  const isCancelled = snap.cancelledDays.includes(day);
  // Refuses a change without effect: cancelling (8) a day that is in the list already, or going
  // back to applying (1) for a day that is not.
  if (isCancelled === (body.status === cancelled)) refuse('APPLY_MANAGEMENT_CANNOT_CANCEL_SNAP');
  snap.cancelledDays = isCancelled
    ? snap.cancelledDays.filter((other) => other !== day)
    : [...snap.cancelledDays, day];
}

export function changeStatus(data: NurseryData, body: Change, institution: Institution) {
  const concernsMonth = body.status === cancelled || body.status === applying;
  if (!body.snapIdList) {
    const kids = body.dayCancelSnapKidList.length;
    // Cancelling wants one kid in the list, as `Number(true)` is 1, and taking it back wants none.
    // A month cannot be approved or rejected this way.
    if (!concernsMonth || kids !== Number(body.status === cancelled)) {
      throw new WrongRequest('This is no change of a monthly application.');
    }
    changeMonth(data, body, institution);
    return;
  }
  const snap = findOne(data.applySnaps, onlyOne(body.snapIdList, 'snapIdList'), institution);
  if (!snap || !origins[body.status].includes(snap.status)) {
    return refuse('APPLY_MANAGEMENT_CANNOT_CANCEL_SNAP');
  }
  // Cancelling or reapplying for a day that belongs to a monthly application has to name that
  // application too. For approving and rejecting this is null, so `monthlySnapList` must be absent
  // or empty.
  const wanted = (concernsMonth && snap.monthlySnapId) || null;
  if ((body.monthlySnapList?.[0] ?? null) !== wanted || body.dayCancelSnapKidList.length > 0) {
    throw new WrongRequest('monthlySnapList should name the monthly application of a changed day');
  }
  snap.status = body.status;
  // The parents know of another decision.
  snap.publicDate = null;
}
