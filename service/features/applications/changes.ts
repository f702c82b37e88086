/*
 * Holds the operations by which teachers decide on, edit, add, delete and publish applications,
 * and stop days. Every handler first calls `requireEditor`, then looks up what the request names,
 * and changes `data` last. A refusal or a wrong request ends it before that, so nothing is left
 * half done. The harder rules sit in `changeStatus`, `readChoices` and `publishResults`.
 */
import { may } from '../../data/rights.ts';
import type { Teacher } from '../../data/teachers.ts';
import { operation } from '../../operations.ts';
import { findOne, findOwn, newId, omit, requireOne } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import { flag, listOf, number, WrongRequest } from '../../shapes.ts';
import { rowsOf } from './answers.ts';
import { changeStatus } from './decisions.ts';
import { proxyAdd, publication, readChoices, snapUpdate, statusChange } from './forms.ts';
import { recordStatus, snapStatus } from './items.ts';
import { publishResults } from './publishResults.ts';
import { itemOf } from './records.ts';

const path = '/api/teaching/v4';

/**
 * Ends the request with a 403 unless the teacher holds the editing right. It has to come before
 * any lookup, so that nobody without the right learns which ids exist.
 */
function requireEditor(teacher: Teacher) {
  if (!may(teacher, '申込管理_編集')) throw new WrongRequest('May not edit applications.', 403);
}

/** What teachers do with applications. */
export const changeOperations = [
  operation(`POST ${path}/applySnap/zt/batchupdatestatus`, {
    body: statusChange,
    answer: ({ data, institution, teacher, body }) => {
      requireEditor(teacher);
      changeStatus(data, body, institution);
      return { success: true };
    },
  }),

  operation(`PUT ${path}/applySnap/zt`, {
    body: snapUpdate,
    answer: ({ data, institution, teacher, body }) => {
      requireEditor(teacher);
      const snap = findOne(data.applySnaps, body.snapId, institution);
      if (!snap) refuse('APPLY_MANAGEMENT_RECORD_NOT_EXISTS');
      const record = requireOne(data.applyRecords, snap.recordId, institution);
      // The choices are replaced as a whole, not merged, so the detail has to hold everything the
      // item offers. If it does not, `readChoices` throws before the assignment.
      snap.choices = readChoices(itemOf(record.groupId), omit(body.detail, 'daycareType'));
      return { success: true };
    },
  }),

  operation(`POST ${path}/applySnap/zt`, {
    body: proxyAdd,
    answer: ({ data, institution, teacher, now, body }) => {
      requireEditor(teacher);
      const { masterRecordId, applyKids, snap } = body;
      findOwn(
        data.kids,
        applyKids.map(({ kidId }) => kidId),
        institution,
      );
      const record = findOne(data.applyRecords, masterRecordId, institution);
      if (!record) refuse('APPLY_MANAGEMENT_RECORD_NOT_EXISTS');
      if (record.status === recordStatus.before) refuse('APPLY_MANAGEMENT_UNAPPLYING');
      if (record.stopped) refuse('APPLY_MANAGEMENT_APPLYING_END');

      const rows = rowsOf(data, record);
      // A row in whatever state counts as applied, even a cancelled one. Kids with a row are
      // dropped silently, and the request is refused only when nobody is left.
      const added = applyKids.filter(({ kidId }) => !rows.some((row) => row.kidId === kidId));
      if (added.length === 0) refuse('APPLY_MANAGEMENT_APPLYING_EXIST');
      const item = itemOf(record.groupId);
      // Cancelled applications give their place back. With room for 20 and 18 taken, 2 more pass,
      // while 3 more make 21 and are refused together. An item without `allowKidCount` has no
      // limit.
      const taken = rows.filter((row) => row.snapStatus !== snapStatus.cancelled).length;
      if (item.allowKidCount && taken + added.length > (item.kidCount ?? 0)) {
        refuse('APPLY_MANAGEMENT_NO_AVAIABLE_COUNT');
      }
      // Read once before the loop, so wrong choices add nobody. The new applications share this
      // object, which works because a later edit replaces `choices` instead of changing it.
      const choices = readChoices(item, snap.detail);
      for (const { kidId } of added) {
        // `newId` is given the list as it stands, so it is called again after each push.
        data.applySnaps.push({
          id: newId(data.applySnaps),
          institutionId: institution.id,
          recordId: record.id,
          kidId,
          status: snapStatus.applying,
          choices,
          createdAt: now.toISOString(),
          publicDate: null,
          monthlySnapId: null,
        });
      }
      return { success: true, data: { applyKids, addedApplyKids: added } };
    },
  }),

  operation(`POST ${path}/applySnap/zt/batchdelete`, {
    body: listOf(number),
    answer: ({ data, institution, teacher, body }) => {
      requireEditor(teacher);
      const snaps = body.map((id) => findOne(data.applySnaps, id, institution));
      // An unknown id yields undefined, and one of them refuses the whole request: either all the
      // named applications go or none.
      if (snaps.includes(undefined)) refuse('APPLY_MANAGEMENT_RECORD_NOT_EXISTS');
      data.applySnaps = data.applySnaps.filter((snap) => !snaps.includes(snap));
      return { success: true };
    },
  }),

  operation(`POST ${path}/applySnap/publish`, {
    body: publication,
    answer: ({ data, institution, teacher, now, body }) => {
      requireEditor(teacher);
      findOwn(data.kids, body.kidIdList, institution);
      publishResults(data, body, { teacher, institution, now });
      // Only a reason would make it a refusal.
      return { success: false };
    },
  }),

  operation(`POST ${path}/application/records/stop-status`, {
    body: { idList: listOf(number), stopped: flag },
    answer: ({ data, institution, teacher, body }) => {
      requireEditor(teacher);
      // The flag is set on the kept records themselves. While it is true, teachers cannot add kids
      // to that day.
      for (const record of findOwn(data.applyRecords, body.idList, institution)) {
        record.stopped = body.stopped;
      }
      return { success: true };
    },
  }),
];
