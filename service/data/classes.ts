const ages = ['0歳児', '1歳児', '2歳児', '3歳児', '4歳児', '5歳児'];

interface Plan {
  institutionId: number;
  firstAge: number;
  /** The number of kids by the name of their class. */
  classes: Record<string, number>;
  /** The kind of course by the name of the club. */
  clubs: Record<string, number>;
}

const plans: Plan[] = [
  {
    institutionId: 301,
    firstAge: 0,
    classes: { ひよこ組: 12, りす組: 16, うさぎ組: 20, ぱんだ組: 22, きりん組: 24, ぞう組: 24 },
    clubs: { サッカークラブ: 2, えいごであそぼう: 5 },
  },
  {
    institutionId: 302,
    firstAge: 0,
    classes: { さくら組: 8, うめ組: 10, ふじ組: 10 },
    clubs: {},
  },
  {
    institutionId: 303,
    firstAge: 3,
    classes: { ほし組: 10, つき組: 12, そら組: 12 },
    clubs: { たいそうクラブ: 2 },
  },
];

export const courseTypes = [
  { id: 52, code: '2', name: '課外教室', type: 2 },
  { id: 55, code: '5', name: '申込クラブ', type: 5 },
];

/** The usual nursery, or one whose first institution has 600 kids and 2,000 files. */
export type Size = 'usual' | 'large';

/** In a large institution five classes of twenty kids stand side by side in each grade. */
const sideBySide = (name: string) =>
  [1, 2, 3, 4, 5].map((number) => ({ name: name.replace('組', `${number}組`), size: 20 }));

/** Grades, classes and clubs of every institution; `size` is how many kids a class begins with. */
export function createClasses(size: Size) {
  const grades = plans.flatMap(({ institutionId, firstAge, classes }) =>
    Object.keys(classes).map((_, index) => {
      const age = firstAge + index;
      const id = institutionId * 10 + age;
      return { id, institutionId, age, code: String(age), name: ages[age] ?? '' };
    }),
  );
  const classes = plans.flatMap(({ institutionId, firstAge, classes }) =>
    Object.entries(classes).flatMap(([name, kidCount], index) => {
      const gradeId = institutionId * 10 + firstAge + index;
      const isLarge = size === 'large' && institutionId === 301;
      const own = isLarge ? sideBySide(name) : [{ name, size: kidCount }];
      return own.map((kidClass, at) => {
        const id = gradeId + 1000 + at * 10_000;
        const code = String(101 + index + at * 10);
        return { id, institutionId, gradeId, code, classType: 1, ...kidClass };
      });
    }),
  );
  const clubs = plans.flatMap(({ institutionId, clubs }) =>
    Object.entries(clubs).map(([name, type], index) => {
      const id = institutionId * 10 + 5000 + index;
      const courseTypeId = courseTypes.find((course) => course.type === type)?.id ?? 0;
      const code = String(201 + index);
      return { id, institutionId, courseTypeId, code, name, isYearClub: 1, kidClubCode: code };
    }),
  );
  return { grades, classes, clubs };
}

export type Classes = ReturnType<typeof createClasses>;
export type KidClass = Classes['classes'][number];
