import { buses } from './buses.ts';
import type { Classes, KidClass } from './classes.ts';
import { dayText } from './dates.ts';
import { relations } from './masterData.ts';
import { createPerson, type Family, families } from './names.ts';
import type { Random } from './random.ts';

const towns = ['ひばり台', '緑ヶ丘', '川岸町', '南さくら通り', '本町'];
const memos = [
  '卵アレルギーがあります。',
  '午睡のときはタオルが必要です。',
  'お迎えは祖母のことがあります。',
];

const games = [
  'ブロック',
  'おままごと',
  '砂場',
  'お絵かき',
  '虫さがし',
  '電車のおもちゃ',
  '縄とび',
];
const doctors = ['ひばり小児科', '川岸クリニック', '緑ヶ丘こどもクリニック'];

/** What fills the institution's own fields about a kid, by their order. */
const createRemarks = (id: number) => [
  ['徒歩', '自転車', '車'][id % 3] ?? '',
  games[id % games.length] ?? '',
  doctors[id % doctors.length] ?? '',
  `36.${3 + (id % 5)}℃`,
  '', // The siblings, who are not known yet.
  id % 11 === 0 ? '午前中は眠くなりやすいため、朝の様子を連絡帳でお知らせください。' : '',
];

function createContacts(random: Random, kidId: number, family: Family) {
  const mother = createPerson(random, family, 'women').name;
  const father = createPerson(random, family, 'men').name;
  return [mother, father].map((name, index) => ({
    id: kidId * 10 + index,
    guardianId: relations[index]?.id ?? 0,
    name,
    isEmergency: index === 0,
    phone: `090-0000-${random.between(1000, 9999)}`,
    email: `${family.latin}${random.between(10, 99)}@mail.example`,
  }));
}

interface Place {
  id: number;
  numberInClass: number;
  institutionId: number;
  /** Age on 1 April of the work year. */
  age: number;
  workYear: number;
  kidClass?: KidClass;
}

function createKid(random: Random, place: Place) {
  const { id, institutionId, numberInClass, age, workYear, kidClass } = place;
  const family = random.pick(families);
  const gender = random.pick([0, 1] as const);
  const birthday = new Date(workYear - age - 1, 3, 2 + random.between(0, 363));
  const dayBeforeThree = new Date(
    birthday.getFullYear() + 3,
    birthday.getMonth(),
    birthday.getDate() - 1,
  );
  return {
    id,
    /** The same for siblings: that of the first of them. */
    familyId: id,
    institutionId,
    ...createPerson(random, family, gender === 0 ? 'boys' : 'girls'),
    manageNo: String(id).slice(-4),
    numberInClass,
    gender,
    avatar: random.chance(0.3) ? `nursery:/public/pictures/kid/${id}` : '',
    birthday: dayText(birthday),
    oneDayTo3yearsOld: dayText(dayBeforeThree),
    address1: `ひだまり市${random.pick(towns)}${random.between(1, 9)}-${random.between(1, 30)}`,
    memo: random.chance(0.2) ? random.pick(memos) : '',
    remarks: createRemarks(id),
    classId: kidClass?.id ?? null,
    clubIds: [] as number[],
    enrollmentDate: `${workYear - Math.min(age, random.between(0, 3))}-04-01`,
    withdrawDate: null as string | null,
    graduateDate: null as string | null,
    contacts: createContacts(random, id, family),
    busId: null as number | null,
    busStationId: null as number | null,
  };
}

const isLike = (one: Kid, other: Kid) =>
  one.classId === other.classId || one.furiGana === other.furiGana;

/** Makes some kids of one surname siblings, each in another class: they share home and parents. */
function joinFamilies(kids: Kid[]) {
  const surnameOf = ({ name }: Kid) => name.split(' ')[0];
  const siblings = new Map<string, Kid[]>();
  for (const kid of kids) {
    const family = `${kid.institutionId} ${surnameOf(kid)}`;
    const [first, ...others] = siblings.get(family) ?? [];
    if (!first) {
      if (kid.id % 3 === 0) siblings.set(family, [kid]);
    } else if (others.length < 2 && ![first, ...others].some((other) => isLike(other, kid))) {
      kid.familyId = first.id;
      kid.address1 = first.address1;
      kid.contacts = first.contacts.map((contact, index) => ({
        ...contact,
        id: kid.id * 10 + index,
      }));
      siblings.set(family, [first, ...others, kid]);
    }
  }
}

export function createKids(random: Random, { grades, classes, clubs }: Classes, workYear: number) {
  let id = 30_001;
  const kids = classes.flatMap((kidClass) => {
    const { institutionId, gradeId } = kidClass;
    const age = grades.find((grade) => grade.id === gradeId)?.age ?? 0;
    return Array.from({ length: kidClass.size }, (_, index) => {
      const place = { institutionId, age, workYear, kidClass, numberInClass: index + 1 };
      return createKid(random, { id: id++, ...place });
    });
  });
  joinFamilies(kids);
  for (const kid of kids) {
    const siblings = kids.filter((other) => other !== kid && other.familyId === kid.familyId);
    kid.remarks[4] = siblings.map(({ name }) => name).join('、');
    const open = clubs.filter((club) => club.institutionId === kid.institutionId);
    const isOldEnough = Number(kid.birthday.slice(0, 4)) <= workYear - 4;
    if (isOldEnough && open.length > 0 && random.chance(0.4))
      kid.clubIds.push(random.pick(open).id);
    if (random.chance(0.03)) kid.withdrawDate = `${workYear}-05-31`;
    if (isOldEnough && kid.institutionId === 301 && random.chance(0.4)) {
      const bus = random.pick([...buses, ...buses.slice(0, 2), ...buses.slice(0, 1)]);
      kid.busId = bus.id;
      const station = random.pick(bus.stations);
      // A few ride without a stop of their own: nobody has entered it yet.
      kid.busStationId = kid.id % 19 === 0 ? null : station.id;
    }
  }
  const nowhere = { id, institutionId: 301, numberInClass: 0, age: 2, workYear };
  const withoutClass = { ...createKid(random, nowhere), birthday: '', contacts: [] };
  return [...kids, withoutClass];
}

export type Kid = ReturnType<typeof createKid>;
