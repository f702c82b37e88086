/*
 * Answers what a teacher's client asks about the institution it works in: the context with its
 * switches and settings, the functions, the principals, stored options and whether the address is
 * allowed. The records are built from the start data and come back to the operations as data, next
 * to the teacher and institution of the request. The operations here only read.
 */
import type {
  InstitutionFunc,
  PrincipalEntry,
  TeacherContext,
  TeacherWorksSetting,
} from '@/core/teacher';
import { createPrincipals } from '../../data/institutions.ts';
import { dataRepositories, dataRepositoryDetails, leaveReasons } from '../../data/masterData.ts';
import type { Start } from '../../data/shared.ts';
import { operation } from '../../operations.ts';
import { ofInstitution, pick, requireSame } from '../../records.ts';
import { Refusal } from '../../refusals.ts';

/** What a teacher may see and do in an institution. */
export const records = {
  principals: ({ institutions, teachers }: Start) => createPrincipals(institutions, teachers),
  /** The JSON texts that teachers stored, by "teacher id/key". */
  teacherOptions: () => ({}) as Record<string, string | undefined>,
};

export const operations = [
  operation('GET /api/teaching/v4/teacher/zt/context', {
    answer: ({ teacher, institution }) => {
      // Picked in two groups and spread into one flat institution object below, so the answer
      // holds just the named fields and not the whole stored institution.
      const flags = pick(institution, 'isGakuhi', 'hideInfZt', 'isOpenIpLimit');
      const years = pick(institution, 'workYear', 'startYear', 'maxYear');
      return {
        data: {
          teacherFunctionalityIds: teacher.functionalityIds,
          allowStatusSetting: institution.switches,
          leaveOption: institution.leaveOption,
          leaveReasons,
          teacher: pick(teacher, 'id', 'name', 'officialName', 'type'),
          institution: { ...pick(institution, 'id', 'shortName', 'type'), ...flags, ...years },
          colorSetting: institution.colors,
          dataRepositories,
          dataRepositoryDetails,
        } satisfies TeacherContext,
      };
    },
  }),

  operation('GET /api/teaching/v4/institutionfunc', {
    answer: ({ institution }) => ({
      data: institution.functions.map((functionName) => ({
        functionName,
      })) satisfies InstitutionFunc[],
    }),
  }),

  operation('GET /api/teaching/v3/institution/getPrincipalList/:institutionId', {
    answer: ({ data, institution, params }) => {
      // The id in the path is only compared with the institution of the request; the list itself
      // is filtered by that institution.
      requireSame(params.institutionId, institution);
      return { data: ofInstitution(data.principals, institution) satisfies PrincipalEntry[] };
    },
  }),

  operation('GET /api/teacher/v4/teacher-works/setting/zt', {
    answer: ({ institution }) => ({ data: institution.worksSetting satisfies TeacherWorksSetting }),
  }),

  operation('GET /api/teaching/v3/teacherRemoteStorage/:teacherId/:key{.+}', {
    answer: ({ data, params }) => {
      // The key may contain slashes, as its pattern in the path is ".+": teacher 12 with the key
      // "list/columns" is looked up as "12/list/columns".
      const value = data.teacherOptions[`${params.teacherId}/${params.key}`];
      // A key that was never stored gives no answer object at all, while a stored empty text is
      // still answered as a value.
      return value === undefined ? undefined : { value };
    },
  }),

  operation('GET /api/whitelist-ip/check', {
    answer: ({ institution }) => {
      // An address that is not allowed is reported by throwing a refusal with its own error code,
      // not by answering success: false.
      if (institution.isAddressAllowed) return { success: true };
      const msg = '園のネットワーク以外からは利用できません。';
      throw new Refusal(403, { errorCode: 'ip_forbidden', msg });
    },
  }),
];
