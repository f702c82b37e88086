/*
 * Answers the reading requests about applications, and gathers what the feature consists of: the
 * functions that create its four lists, and its operations, with the changing ones appended. A
 * handler looks up records within the institution, and where a reply needs more than the kept
 * fields, `rowsOf` and the `to...` functions build it. An unknown record or application leads to
 * an empty or null answer here, not to a refusal.
 */
import { dayText } from '../../data/dates.ts';
import { operation } from '../../operations.ts';
import { findOne, findOwn, ofInstitution, omit, requireOne } from '../../records.ts';
import { rowsOf, toDayDetail, toGroup, toMonthlyDetail, toRecord } from './answers.ts';
import { changeOperations } from './changes.ts';
import { recordQuery, snapQuery } from './forms.ts';
import { categories, snapStatus } from './items.ts';
import { createApplyCategories, createApplyRecords, itemOf } from './records.ts';
import { createApplyMonthlySnaps, createApplySnaps } from './snaps.ts';

const path = '/api/teaching/v4';

/**
 * The keys are the names under which the handlers find the lists in `data`.
 */
export const records = {
  applyCategories: createApplyCategories,
  applyRecords: createApplyRecords,
  applySnaps: createApplySnaps,
  applyMonthlySnaps: createApplyMonthlySnaps,
};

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
      // A category id is the institution's id times 10 plus the code, so 3012 gives 2. Null asks
      // for all categories, and the filter below then lets every record pass.
      const code = applyCategoryId === null ? null : applyCategoryId % 10;
      // The wanted states come as added bits: 6 keeps records with 2 or 4 and drops those with 1,
      // as 1 & 6 is 0.
      const rows = ofInstitution(data.applyRecords, institution)
        .filter((record) => (record.status & status) !== 0)
        .filter(({ groupId }) => !code || categories[itemOf(groupId).category].code === code)
        .filter(({ usedDay }) => {
          // The first and the last day both belong to the range.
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
      // `all` stays whole for the count further down, while the filters work on `found`.
      const all = rowsOf(data, record);
      let found = all.filter((row) => (row.snapStatus & body.status) !== 0);
      if ('classIds' in body) {
        const { classIds, clubIds } = body;
        // -2 is the id of no stored class, so it is taken out before the lookup.
        findOwn(
          data.classes,
          classIds.filter((id) => id !== NO_CLASS),
          institution,
        );
        findOwn(data.clubs, clubIds, institution);
        // A kid passes by class or by club. One without a class counts as -2, so `classIds` of
        // [-2] finds just those kids, whatever their clubs.
        const isIn = (kidId: number) => {
          const kid = data.kids.find(({ id }) => id === kidId);
          return (
            classIds.includes(kid?.classId ?? NO_CLASS) ||
            (kid?.clubIds.some((id) => clubIds.includes(id)) ?? false)
          );
        };
        // Two empty lists mean no filter; without this test they would match nobody.
        if (classIds.length + clubIds.length > 0) found = found.filter((row) => isIn(row.kidId));
      } else if (body.headerSort) {
        const { property, value } = body.headerSort;
        // Who does not come at that time stands last.
        const timeOf = (row: (typeof found)[0]) => row[property] ?? (value === 'asc' ? '9' : '');
        // Ascending, a missing time counts as '9', which as text sorts behind '07:30' and '18:30'.
        // Descending, the factor -1 turns the comparison round. Sorting in place leaves `all`
        // alone, because `filter` made `found` a new array.
        found.sort((a, b) => timeOf(a).localeCompare(timeOf(b)) * (value === 'asc' ? 1 : -1));
      }
      // Counted over the whole day, so the number does not change with the classes or states asked
      // for.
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
      // The group has to be the record's own; another one gives null, just as an unknown record
      // does.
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

  ...changeOperations,
];
