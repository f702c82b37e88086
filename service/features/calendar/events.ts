import { dayFrom } from '../../data/dates.ts';
import type { Start } from '../../data/shared.ts';
import { sampleUrl } from '../../samples.ts';

/** What the service's numbers mean. */
const type = { plain: 0, closed: 1, open: 2 };
const status = { hidden: 0, waiting: 1, shown: 2 };

interface Plan {
  title: string;
  /** Days after the first of the month, in which the event begins. */
  day: number;
  days?: number;
  hours?: [number, number];
  months?: number[];
  color: string;
  type?: number;
  /** For one class only, by its place in the list. */
  classIndex?: number;
  isForStaff?: boolean;
  /** Follows the usual text. */
  content?: string;
  files?: [name: string, sample: Parameters<typeof sampleUrl>[2], size: number][];
}

const photo = (number: number) =>
  `<p><img src="nursery:/public/pictures/photo/${number}" alt=""></p>`;
const programme = `<table><tr><th>10:00</th><td>はじめのことば</td></tr><tr><th>10:10</th>
<td>うたとダンス</td></tr><tr><th>10:40</th><td>おやつ</td></tr></table>
<p><a href="https://example.com/hidamari" target="_blank">前回のようす</a></p>`;

const plans: Plan[] = [
  { title: '身体測定', day: 7, hours: [10, 11], color: 'blue' },
  {
    title: 'お誕生会',
    day: 14,
    hours: [10, 11],
    color: 'pink',
    content: photo(3) + programme,
    files: [
      ['お誕生会のおたより.pdf', 'letter.pdf', 184_320],
      ['会場のようす.jpg', 'photo-3.jpg', 1_258_291],
      ['進行表.docx', 'plan.docx', 24_576],
    ],
  },
  { title: '避難訓練', day: 19, hours: [9, 10], color: 'orange' },
  { title: '職員会議', day: 21, hours: [17, 18], color: 'black', isForStaff: true },
  { title: 'お弁当の日', day: 10, color: 'yellow', classIndex: 5 },
  { title: 'リズムあそび', day: 12, hours: [10, 11], color: 'purple', classIndex: 3 },
  { title: '英語であそぼう体験会と保護者のみなさまとの茶話会', day: 16, color: 'darkBlue' },
  { title: '入園式', day: 3, hours: [10, 12], months: [3], color: 'red' },
  {
    title: '春の遠足',
    day: 22,
    hours: [9, 14],
    months: [4],
    color: 'green',
    files: [['遠足のしおり.pdf', 'letter.pdf', 96_256]],
  },
  { title: '保育参観週間', day: 8, days: 5, months: [5, 10], color: 'blue' },
  { title: '夏まつり', day: 18, hours: [16, 19], months: [6], color: 'orange' },
  { title: '夏季休園', day: 12, days: 4, months: [7], color: 'red', type: type.closed },
  { title: '運動会', day: 10, hours: [9, 12], months: [9], color: 'red' },
  { title: '作品展', day: 19, days: 3, months: [10], color: 'purple' },
  { title: 'クリスマス会', day: 22, hours: [10, 12], months: [11], color: 'green' },
  { title: '年末年始休園', day: 28, days: 7, months: [11], color: 'red', type: type.closed },
  { title: '土曜登園日', day: 23, months: [0, 5], color: 'green', type: type.open },
  { title: 'まめまき', day: 2, hours: [10, 11], months: [1], color: 'orange' },
  { title: '卒園式', day: 19, hours: [10, 12], months: [2], color: 'pink' },
  { title: '会場の準備', day: 14, hours: [8, 9], color: 'black', isForStaff: true },
  { title: '絵本の読み聞かせ', day: 14, hours: [11, 12], color: 'blue', classIndex: 2 },
  { title: '園庭開放', day: 14, hours: [14, 16], color: 'green' },
];

const body = (title: string) => `<p><b>${title}</b>を行います。</p>
<ul><li>持ち物：上履き、水筒</li><li>動きやすい服装でお越しください。</li></ul>
<p>ご不明な点は担任までお問い合わせください。</p>`;

/** The calendar of every institution, from half a year ago to half a year ahead. */
export function createEvents({ random, today, classes, teachers }: Start) {
  const institutionIds = [...new Set(classes.map(({ institutionId }) => institutionId))];
  const months = Array.from({ length: 13 }, (_, index) => {
    return new Date(today.getFullYear(), today.getMonth() - 6 + index, 1);
  });
  return institutionIds.flatMap((institutionId) => {
    const own = classes.filter((kidClass) => kidClass.institutionId === institutionId);
    const writers = teachers.filter((teacher) => teacher.institutionId === institutionId);
    return months.flatMap((month) =>
      plans
        .filter((plan) => !plan.months || plan.months.includes(month.getMonth()))
        .filter(({ classIndex = 0 }) => classIndex < own.length)
        .map((plan, index) => {
          const { title, day, days = 1, hours, color, classIndex, isForStaff = false } = plan;
          const { content = '', files = [] } = plan;
          const start = dayFrom(month, day - 1, hours?.[0]);
          const end = hours
            ? dayFrom(month, day - 1, hours[1])
            : new Date(dayFrom(month, day - 1 + days).getTime() - 1);
          const created = dayFrom(start, -30, 15, random.between(0, 59));
          const edited = dayFrom(start, -20, 11, random.between(0, 59));
          const alert = dayFrom(start, 0, 18).toISOString();
          const isSent = created <= today;
          return {
            _id: `${institutionId}-${month.getFullYear()}-${month.getMonth() + 1}-${index}`,
            institutionId,
            /** Empty for an event of the whole institution. */
            classIds: own.filter((_, at) => at === classIndex).map(({ id }) => id),
            title,
            content: body(title) + content,
            startDate: start.toISOString(),
            endDate: end.toISOString(),
            isAllDay: !hours,
            type: plan.type ?? type.plain,
            color,
            creator: { teacherName: random.pick(writers).name, createAt: created.toISOString() },
            editor: random.chance(0.3)
              ? [{ name: random.pick(writers).name, editAt: edited.toISOString() }]
              : [],
            receiveType: classIndex === undefined ? 1 : 0,
            isSendToP: !isForStaff,
            sendTime: created.toISOString(),
            status: isForStaff ? status.hidden : isSent ? status.shown : status.waiting,
            isBeforeAlert: !isForStaff,
            befAlertTime: alert,
            isCurrentAlert: false,
            curAlertTime: alert,
            attachments: files.map(([fileName, sample, size]) => {
              return { fileName, url: sampleUrl({ id: institutionId }, 'calendar', sample), size };
            }),
          };
        }),
    );
  });
}

export type StoredEvent = ReturnType<typeof createEvents>[number];
