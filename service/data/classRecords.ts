import type { Classes } from './classes.ts';
import { dayFrom, dayText, workYearOf } from './dates.ts';
import type { Random } from './random.ts';
import type { Teacher } from './teachers.ts';

const weathers = ['晴れ', 'くもり', '雨', '晴れのちくもり'];
const activities = [
  '園庭で砂場遊びをした。友だちと協力して大きな山を作った。',
  '絵本「もりのちいさなえき」を読み、登場人物になりきって遊んだ。',
  '近くの公園へ散歩に出かけ、どんぐりを集めた。',
  '絵の具でのびのびと絵を描いた。混ぜた色の変化に驚いていた。',
  'リズム遊びで体を動かした。動物のまねを楽しんでいた。',
];
const cares = ['全員が給食をよく食べた。', '午睡の寝つきがよかった。', '水分をこまめにとった。'];

const stampOf = ({ id, name }: Teacher, time: Date) => ({ id, name, time: time.toISOString() });

export interface ClassRecord {
  id: number;
  institutionId: number;
  classId: number;
  recordDate: string;
  weather: string;
  specialRecord: string;
  items: string[];
  teachers: { teacherId: number; teacherName: string }[];
  /** The kids who did not simply attend, with their state. */
  attendance: { kidId: number; attendState: number }[];
  created: Stamp;
  updated: Stamp;
  sent: Stamp;
  confirmed?: Stamp;
}

export interface Stamp {
  id: number;
  name: string;
  time: string;
}

/** One record for each class and weekday; the leader has confirmed all but the last three days. */
export function createClassRecords(
  random: Random,
  today: Date,
  { classes }: Classes,
  teachers: Teacher[],
) {
  const records: ClassRecord[] = [];
  const firstDay = new Date(workYearOf(today), 3, 1);
  for (let offset = -1; dayFrom(today, offset) >= firstDay; offset--) {
    const date = dayFrom(today, offset);
    if (date.getDay() % 6 === 0) continue;
    for (const { id: classId, institutionId } of classes) {
      const own = teachers.filter((teacher) => teacher.institutionId === institutionId);
      const writer = own.find((teacher) => teacher.homeClassId === classId) ?? own[0];
      const leader = own[0];
      if (!writer || !leader) continue;
      const stamp = stampOf(writer, dayFrom(date, 0, 16, random.between(0, 59)));
      records.push({
        id: 80_001 + records.length,
        institutionId,
        classId,
        recordDate: dayText(date),
        weather: random.pick(weathers),
        specialRecord: '',
        items: [random.pick(activities), random.pick(cares), '', ''],
        teachers: [{ teacherId: writer.id, teacherName: writer.name }],
        attendance: [],
        created: stamp,
        updated: stamp,
        sent: stamp,
        confirmed: offset < -3 ? stampOf(leader, dayFrom(date, 1, 9)) : undefined,
      });
    }
  }
  return records;
}

export const classRecordSetting = {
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
