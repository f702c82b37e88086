import { dayText } from '../../data/dates.ts';
import { may } from '../../data/rights.ts';
import type { Teacher } from '../../data/teachers.ts';
import { operation } from '../../operations.ts';
import { findOne, findOwn, newId, ofInstitution, omit, requireOne } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import { flag, listOf, number, WrongRequest } from '../../shapes.ts';
import { rowsOf, toDayDetail, toGroup, toMonthlyDetail, toRecord } from './answers.ts';
import { changeStatus } from './decisions.ts';
import {
  proxyAdd,
  publication,
  readChoices,
  recordQuery,
  snapQuery,
  snapUpdate,
  statusChange,
} from './forms.ts';
import { categories, recordStatus, snapStatus } from './items.ts';
import { publishResults } from './publishResults.ts';
import { createApplyCategories, createApplyRecords, itemOf } from './records.ts';
import { createApplyMonthlySnaps, createApplySnaps } from './snaps.ts';

const path = '/api/teaching/v4';

export const records = {
  applyCategories: createApplyCategories,
  applyRecords: createApplyRecords,
  applySnaps: createApplySnaps,
  applyMonthlySnaps: createApplyMonthlySnaps,
};

function requireEditor(teacher: Teacher) {
  if (!may(teacher, '申込管理_編集')) throw new WrongRequest('May not edit applications.', 403);
}

/** The kids outside every class are asked for as a class of their own. */
const NO_CLASS = -2;

export const operations = [
  operation(`POST ${path}/applyCategory/zt/list`, {
    body: {},
    answer: ({ data, institution }) => ({
      data: {
        rows: ofInstitution(data.applyCategories, institution).map((own) =>
          omit(own, 'institutionId'),
        ),
      },
    }),
  }),

  operation(`POST ${path}/application/records/zt/list`, {
    body: recordQuery,
    answer: ({ data, institution, body }) => {
      const { applyCategoryId, status, startDate, endDate } = body;
      const code = applyCategoryId === null ? null : applyCategoryId % 10;
      const rows = ofInstitution(data.applyRecords, institution)
        .filter((record) => (record.status & status) !== 0)
        .filter(({ groupId }) => !code || categories[itemOf(groupId).category].code === code)
        .filter(({ usedDay }) => {
          const day = dayText(new Date(usedDay));
          return day >= startDate && day <= endDate;
        });
      return { data: { rows: rows.map((record) => toRecord(data, record)) } };
    },
  }),

  operation(`POST ${path}/applySnap/zt/list`, {
    body: snapQuery,
    answer: ({ data, institution, body }) => {
      const record = findOne(data.applyRecords, body.recordId, institution);
      if (!record) return {};
      const all = rowsOf(data, record);
      let found = all.filter((row) => (row.snapStatus & body.status) !== 0);
      if ('classIds' in body) {
        const { classIds, clubIds } = body;
        findOwn(
          data.classes,
          classIds.filter((id) => id !== NO_CLASS),
          institution,
        );
        findOwn(data.clubs, clubIds, institution);
        const isIn = (kidId: number) => {
          const kid = data.kids.find(({ id }) => id === kidId);
          return (
            classIds.includes(kid?.classId ?? NO_CLASS) ||
            (kid?.clubIds.some((id) => clubIds.includes(id)) ?? false)
          );
        };
        if (classIds.length + clubIds.length > 0) found = found.filter((row) => isIn(row.kidId));
      } else if (body.headerSort) {
        const { property, value } = body.headerSort;
        // Who does not come at that time stands last.
        const timeOf = (row: (typeof found)[0]) => row[property] ?? (value === 'asc' ? '9' : '');
        found.sort((a, b) => timeOf(a).localeCompare(timeOf(b)) * (value === 'asc' ? 1 : -1));
      }
      const approveCount = all.filter((row) => row.snapStatus === snapStatus.approved).length;
      return {
        data: {
          group: toGroup(data, record.groupId),
          record: toRecord(data, record),
          snapList: found,
          statisticsDto: { approveCount },
        },
      };
    },
  }),

  operation(`GET ${path}/applyGroup/zt/:groupId/:recordId`, {
    answer: ({ data, institution, params }) => {
      const record = findOne(data.applyRecords, params.recordId, institution);
      const isKnown = record?.groupId === params.groupId;
      return { data: isKnown ? toGroup(data, record.groupId) : null };
    },
  }),

  operation(`GET ${path}/applySnap/zt/:id`, {
    answer: ({ data, institution, params }) => {
      const snap = findOne(data.applySnaps, params.id, institution);
      if (!snap) return { data: null };
      const record = requireOne(data.applyRecords, snap.recordId, institution);
      return { data: toDayDetail(data, snap, record) };
    },
  }),

  operation(`GET ${path}/applyMonthlySnap/zt/:id`, {
    answer: ({ data, institution, params }) => {
      const snap = findOne(data.applyMonthlySnaps, params.id, institution);
      return { data: snap ? toMonthlyDetail(data, snap) : null };
    },
  }),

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
      const added = applyKids.filter(({ kidId }) => !rows.some((row) => row.kidId === kidId));
      if (added.length === 0) refuse('APPLY_MANAGEMENT_APPLYING_EXIST');
      const item = itemOf(record.groupId);
      const taken = rows.filter((row) => row.snapStatus !== snapStatus.cancelled).length;
      if (item.allowKidCount && taken + added.length > (item.kidCount ?? 0)) {
        refuse('APPLY_MANAGEMENT_NO_AVAIABLE_COUNT');
      }
      const choices = readChoices(item, snap.detail);
      for (const { kidId } of added) {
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
      return { success: true };
    },
  }),

  operation(`POST ${path}/application/records/stop-status`, {
    body: { idList: listOf(number), stopped: flag },
    answer: ({ data, institution, teacher, body }) => {
      requireEditor(teacher);
      for (const record of findOwn(data.applyRecords, body.idList, institution)) {
        record.stopped = body.stopped;
      }
      return { success: true };
    },
  }),
];
