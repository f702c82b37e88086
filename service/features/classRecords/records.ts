/*
 * Makes up a year of daily class records from the shared start data, together with the setting
 * that names and shows their items. Days run backwards from yesterday, so a low position in the
 * list means a recent day, and both the confirmation and the record's id depend on that position.
 * For each class the teacher whose home class it is becomes the writer, and createRecord fills the
 * page that createClassRecords then joins to the class, grade and institution.
 */
import type { ClassRecordSetting } from '@/core/records/classRecords';
import { dayFrom, dayText, workYearOf } from '../../data/dates.ts';
import type { Random } from '../../data/random.ts';
import type { Start } from '../../data/shared.ts';
import type { Teacher } from '../../data/teachers.ts';

const weathers = ['晴れ', 'くもり', '雨', '晴れのちくもり'];
const activities = [
  '園庭で砂場遊びをした。友だちと協力して大きな山を作った。',
  '絵本「もりのちいさなえき」を読み、登場人物になりきって遊んだ。',
  '近くの公園へ散歩に出かけ、どんぐりを集めた。',
  '絵の具でのびのびと絵を描いた。混ぜた色の変化に驚いていた。',
  'リズム遊びで体を動かした。動物のまねを楽しんでいた。',
];
const notes = [
  '欠席の家庭へ電話で様子を確認した。',
  '体調不良の園児が続くため、手洗いを見守った。',
];
const reflections = [
  '順番を待つ場面では、早めに言葉をかけたい。',
  '片づけの時間を長めにとると、落ち着いて次へ移れた。',
  '明日は少人数に分かれて続きを楽しむ。',
];
const cares = ['全員が給食をよく食べた。', '午睡の寝つきがよかった。', '水分をこまめにとった。'];

interface Page {
  id: number;
  date: Date;
  writer: Teacher;
  confirmedBy: Teacher | undefined;
}

/**
 * Spread into each record first, so that the three keys are there with null even when nobody has
 * confirmed; a confirmation then overwrites all three together.
 */
const unconfirmed = {
  confirmId: null as number | null,
  confirmName: null as string | null,
  confirmDate: null as string | null,
};

/**
 * Creation, update and sending share one time, a minute drawn between 16:00 and 16:59 on the day
 * of the record. When confirmedBy is undefined its spread adds nothing, and the nulls of
 * unconfirmed remain.
 */
function createRecord(random: Random, { id, date, writer, confirmedBy }: Page) {
  const time = dayFrom(date, 0, 16, random.between(0, 59)).toISOString();
  return {
    id,
    recordDate: dayText(date),
    classRecordTeachers: [{ teacherId: writer.id, teacherName: writer.name }],
    weather: random.pick(weathers),
    specialRecord: random.chance(0.3) ? random.pick(notes) : '',
    item1: random.pick(activities),
    item2: random.pick(cares),
    item3: random.chance(0.6) ? random.pick(reflections) : '',
    item4: '',
    creator: writer.id,
    creatorName: writer.name,
    createdDate: time,
    updateId: writer.id,
    updateName: writer.name,
    updateDate: time,
    sender: writer.id,
    senderName: writer.name,
    sentDate: time,
    ...unconfirmed,
    ...(confirmedBy && {
      confirmId: confirmedBy.id,
      confirmName: confirmedBy.name,
      confirmDate: dayFrom(date, 1, 9).toISOString(),
    }),
  };
}

/** A year of records, one for each class and weekday; the leader has confirmed all but the last three days. */
export function createClassRecords(start: Start) {
  const { random, today, classes, grades, institutions, teachers } = start;
  // Newest first, starting with yesterday. getDay gives 0 for Sunday and 6 for Saturday, and both
  // leave 0 when divided by 6, so only weekdays stay.
  const days = Array.from({ length: 365 }, (_, index) => dayFrom(today, -1 - index)).filter(
    (day) => day.getDay() % 6 !== 0,
  );
  return classes.flatMap((kidClass, index) => {
    const { id: classId, institutionId, name: className, code: classCode, gradeId } = kidClass;
    const institution = institutions.find(({ id }) => id === institutionId);
    const gradeName = grades.find(({ id }) => id === gradeId)?.name ?? '';
    const own = teachers.filter((teacher) => teacher.institutionId === institutionId);
    const writer = own.find(({ homeClassId }) => homeClassId === classId);
    // A class whose institution is not found, or that is no teacher's home class, gets no records
    // at all. Its index is still used up, which leaves a gap in the ids.
    if (!institution || !writer) return [];
    const place = {
      institutionId,
      institutionBranchId: institution.branch,
      classId,
      className,
      classCode,
    };
    return days.map((date, at) => {
      // Positions 0 to 2 are the three latest weekdays. Confirmation falls on the morning after
      // the record, so leaving these out also keeps every confirmDate in the past.
      const confirmedBy = at < 3 ? undefined : own[0];
      // Each class has a block of 300 ids: the first starts at 80001, the second at 80301. A year
      // has at most 262 weekdays, so blocks do not overlap; a longer span of days would need wider
      // ones.
      const page = { id: 80_001 + index * 300 + at, date, writer, confirmedBy };
      const classYear = workYearOf(date);
      return {
        ...place,
        classYear,
        gradeId: String(gradeId),
        gradeName,
        ...createRecord(random, page),
      };
    });
  });
}

/**
 * Taken from what createClassRecords returns, so a field added there or in createRecord changes
 * this type too.
 */
export type ClassRecord = ReturnType<typeof createClassRecords>[number];

/**
 * The names label what createRecord writes: item1 an activity, item2 a note on care, item3 a
 * reflection. Of the four items only item4 is switched off.
 */
export const classRecordSetting: ClassRecordSetting = {
  isShowWeather: true,
  isShowSpecialRecord: true,
  isShowItem1: true,
  isShowItem2: true,
  isShowItem3: true,
  isShowItem4: false,
  isShowConfirmRecord: true,
  item1Name: '今日の活動',
  item2Name: '健康・食事',
  item3Name: '反省と明日への課題',
  item4Name: '',
  specialRecord: '',
  item1Content: '',
  item2Content: '',
  item3Content: '',
  item4Content: '',
};
