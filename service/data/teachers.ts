import type { Classes } from './classes.ts';
import { createPerson, families } from './names.ts';
import type { Random } from './random.ts';
import { rights } from './rights.ts';

/** Kinds of staff account, in the numbers of the service. */
const normal = 0;
const administrator = 1;
const support = 2;

/** The people with an account of their own purpose; see accounts.ts. */
const named = [
  {
    institutionId: 301,
    account: 'principal',
    name: '小山 千鶴',
    type: administrator,
    role: 'leader',
  },
  {
    institutionId: 301,
    account: 'teacher',
    name: '桜井 あかね',
    type: normal,
    role: 'classTeacher',
  },
  {
    institutionId: 301,
    account: 'assistant',
    name: '野村 ひかる',
    type: normal,
    role: 'assistant',
  },
  { institutionId: 301, account: 'several', name: '宮本 奈緒子', type: normal, role: 'leader' },
  {
    institutionId: 302,
    account: 'several',
    name: '宮本 奈緒子',
    type: administrator,
    role: 'leader',
  },
  {
    institutionId: 303,
    account: 'several',
    name: '宮本 奈緒子',
    type: normal,
    role: 'classTeacher',
  },
  {
    institutionId: 301,
    account: 'newcomer',
    name: '平野 つばさ',
    type: normal,
    role: 'classTeacher',
  },
  {
    institutionId: 301,
    account: 'support',
    name: '導入サポート 秋山',
    type: support,
    role: 'leader',
  },
] as const;

const mailOf = (account: string) => `${account}@hidamari.example`;

export function createTeachers(random: Random, { classes, clubs }: Classes) {
  const others = families.slice(0, 24).map((family, index) => {
    const { name } = createPerson(random, family, index % 6 === 5 ? 'men' : 'women');
    const institutionId = index < 18 ? 301 : index < 21 ? 302 : 303;
    const role = index === 0 ? 'leader' : 'classTeacher';
    return { institutionId, account: family.latin, name, type: normal, role } as const;
  });
  return [...named, ...others].map(({ institutionId, account, name, type, role }, index) => {
    const own = classes.filter((kidClass) => kidClass.institutionId === institutionId);
    const everything = role === 'leader';
    const leadsClass = role === 'classTeacher' && (index < 15 || institutionId !== 301);
    const classIds = own
      .filter((_, at) => everything || (at - index + 60) % own.length < 2)
      .map(({ id }) => id);
    return {
      id: 2001 + index,
      institutionId,
      email: mailOf(account),
      name,
      officialName: name,
      type,
      isWithdraw: index === 20,
      functionalityIds: [...rights[role]],
      /** The classes and clubs that the teacher may see. */
      classIds,
      /** The class that the teacher leads; each has one or two. */
      homeClassId: leadsClass ? own[index % own.length]?.id : undefined,
      clubIds: clubs
        .filter((club) => club.institutionId === institutionId && (everything || index % 3 === 1))
        .map(({ id }) => id),
    };
  });
}

export type Teacher = ReturnType<typeof createTeachers>[number];

const teamNames = ['乳児チーム', '幼児チーム', '行事委員会'];

/** Every institution has a few teams, and one teacher may be in several. */
export function createTeams(teachers: Teacher[]) {
  return [...new Set(teachers.map(({ institutionId }) => institutionId))].flatMap(
    (institutionId) => {
      const own = teachers.filter((teacher) => teacher.institutionId === institutionId);
      return teamNames.map((name, index) => ({
        id: institutionId * 10 + index,
        institutionId,
        name,
        teacherIds: own.filter((_, at) => at % (index + 2) === 0).map(({ id }) => id),
      }));
    },
  );
}
