import type { KidDetailBody, KidListRow, KidRecord, LightKidRecord } from '@/core/records/kids';
import { courseTypes } from '../../data/classes.ts';
import type { NurseryData } from '../../data/index.ts';
import type { Kid } from '../../data/kids.ts';
import { placeOf } from '../../data/people.ts';
import { operation } from '../../operations.ts';
import { findOne, findOwn, ofInstitution, pageOf, pick, requireSame } from '../../records.ts';
import { Refusal } from '../../refusals.ts';
import { json, number, oneOf, optional, repeated, text, WrongRequest } from '../../shapes.ts';
import { teachersOfClass } from '../daycare/people.ts';

function light(kid: Kid): LightKidRecord {
  return {
    ...pick(kid, 'name', 'nickName', 'manageNo', 'gender', 'avatar'),
    kidJP: { furiGana: kid.furiGana },
  };
}

function basic(data: NurseryData, kid: Kid, year: number): KidRecord {
  const { kidClass, grade, clubs } = placeOf(data, kid);
  const code = kid.numberInClass;
  const remarks = kid.remarks.map((remark, index) => [`remark${index + 1}`, remark]);
  return {
    ...light(kid),
    ...pick(kid, 'id', 'birthday', 'oneDayTo3yearsOld', 'address1', 'memo'),
    ...Object.fromEntries(remarks),
    kidClasses: [kidClass].flatMap((own) =>
      own && grade
        ? {
            classId: own.id,
            code,
            class: { name: own.name, classType: 1, year, grade: { name: grade.name } },
          }
        : [],
    ),
    kidClubs: clubs.map(({ id, name, code: clubCode, courseTypeId }) => {
      const courseType = courseTypes.find((type) => type.id === courseTypeId) ?? null;
      return { code, club: { id, name, code: clubCode, courseType } };
    }),
  };
}

const detailTypes = { basic: 1, enrollment: 2, contacts: 3, dayCare: 8 };

const listQuery = {
  classIds: repeated(json(number)),
  clubIds: repeated(json(number)),
  trimMeaningLess: optional(oneOf('true')),
};

interface ListQuery {
  classIds: number[];
  clubIds: number[];
  trimMeaningLess?: 'true' | undefined;
}

/** One row for each class and club that a kid belongs to. */
function listRows(data: NurseryData, institution: { id: number }, query: ListQuery) {
  const isListed = (kid: Kid) => !query.trimMeaningLess || kid.withdrawDate === null;
  const classRows = findOwn(data.classes, query.classIds, institution).flatMap((kidClass) => {
    const gradeName = data.grades.find(({ id }) => id === kidClass.gradeId)?.name;
    const place = { classId: kidClass.id, className: kidClass.name, gradeName };
    return data.kids.filter((kid) => kid.classId === kidClass.id).map((kid) => ({ kid, place }));
  });
  const clubRows = findOwn(data.clubs, query.clubIds, institution).flatMap((club) => {
    const courseTypeName = courseTypes.find(({ id }) => id === club.courseTypeId)?.name;
    const place = { clubId: club.id, clubName: club.name, courseTypeName };
    return data.kids.filter((kid) => kid.clubIds.includes(club.id)).map((kid) => ({ kid, place }));
  });
  return [...classRows, ...clubRows].filter(({ kid }) => isListed(kid));
}

function requireKid(data: NurseryData, kidId: number, institution: { id: number }) {
  const kid = findOne(data.kids, kidId, institution);
  if (!kid) throw new Refusal(400, { msg: 'BASIC_SERVER_ERROR_4KID_NOT_EXISTS' });
  return kid;
}

export const operations = [
  operation('GET /api/teaching/v3/kid/:id', {
    query: { detailType: json(oneOf(...Object.values(detailTypes))), year: json(number) },
    answer: ({ data, institution, params, query }) => {
      const kid = requireKid(data, params.id, institution);
      if (query.detailType === detailTypes.basic) return { data: basic(data, kid, query.year) };
      if (query.detailType === detailTypes.contacts)
        return { data: { contacts: kid.contacts } } satisfies KidDetailBody[3];
      if (query.detailType === detailTypes.dayCare)
        return { dayCareList: data.guidanceRecords.filter(({ kidId }) => kidId === kid.id) };
      const kidEnrollment = pick(kid, 'enrollmentDate', 'withdrawDate', 'graduateDate');
      return { data: { kidEnrollment } } satisfies KidDetailBody[2];
    },
  }),

  operation('PUT /api/teaching/v3/kid/:id', {
    query: { updateType: oneOf('6') },
    body: { kid: { kidId: number, memo: text } },
    answer: ({ data, institution, params, body }) => {
      if (body.kid.kidId !== params.id) throw new WrongRequest('body.kid.kidId is of another kid');
      requireKid(data, params.id, institution).memo = body.kid.memo;
      return true;
    },
  }),

  operation('GET /api/teaching/v3/kid/selector', {
    query: { ...listQuery, page: json(number), limit: json(number), keyword: text },
    answer: ({ data, institution, query }) => {
      const { page, limit, keyword } = query;
      const rows = listRows(data, institution, query).filter(({ kid }) =>
        [kid.name, kid.furiGana, kid.manageNo].some((value) => value.includes(keyword)),
      );
      return {
        kids: pageOf(rows, page - 1, limit).map(({ kid, place }) => ({
          ...pick(kid, 'id', 'name', 'furiGana', 'gender', 'avatar', 'birthday'),
          code: kid.numberInClass,
          ...place,
        })) satisfies KidListRow[],
      };
    },
  }),

  operation('GET /api/teaching/v3/kid/amount', {
    query: { ...listQuery, distinct: oneOf('1') },
    answer: ({ data, institution, query }) => ({
      total: new Set(listRows(data, institution, query).map(({ kid }) => kid)).size,
    }),
  }),

  operation('GET /api/teaching/v3/kid/4zt/:id', {
    answer: ({ data, institution, params }) => ({
      data: light(requireKid(data, params.id, institution)),
    }),
  }),

  operation('GET /api/teaching/v3/kid/4zt/parent/:id', {
    answer: ({ data, institution, params }) => ({
      data: { contacts: requireKid(data, params.id, institution).contacts },
    }),
  }),

  operation('GET /api/teaching/v3/kid/getKidTeachers/:id', {
    query: { year: json(number) },
    answer: ({ data, institution, params }) => {
      const { classId } = requireKid(data, params.id, institution);
      return {
        data: { teachers: teachersOfClass(ofInstitution(data.teachers, institution), classId) },
      };
    },
  }),

  operation('GET /api/teaching/v3/customize/:institutionId', {
    answer: ({ institution, params }) => {
      requireSame(params.institutionId, institution);
      const captions = ['登園方法', '好きな遊び', 'かかりつけ医', '平熱', '兄弟姉妹', '備考'];
      return { data: captions.map((customer, i) => ({ name: `customer${i + 1}`, customer })) };
    },
  }),
];
