/** The trips that a bus makes, in the numbers of the service. */
const bothWays = 0;
const toSchoolOnly = 1;
const homeOnly = 2;

const routes = [
  {
    name: 'うさぎバス',
    busLimit: bothWays,
    stops: ['駅前ロータリー', '緑ヶ丘公園', '川岸町二丁目', '市民プール前'],
  },
  { name: 'ぞうバス', busLimit: bothWays, stops: ['ひばり台団地', '南さくら通り', '図書館前'] },
  {
    name: 'きりんバス',
    busLimit: homeOnly,
    stops: ['本町交差点', '八幡神社前', '東小学校', '朝日橋', '消防署前'],
  },
  { name: 'りすバス', busLimit: toSchoolOnly, stops: ['つくし団地', '中央郵便局前', '花園橋'] },
] as const;

/** The buses of the first institution, each stop a little further along the road than the last. */
export const buses = routes.map(({ name, busLimit, stops }, index) => ({
  id: 7001 + index,
  institutionId: 301,
  code: String(index + 1),
  name,
  busLimit,
  stations: stops.map((station, at) => ({
    id: (7001 + index) * 10 + at,
    code: String(at + 1),
    name: station,
    latitude: 35.6895 + 0.004 * at * Math.cos(2 * index),
    longitude: 139.6917 + 0.005 * (at + 1) * Math.sin(2 * index + 1),
    goSchoolTime: `08:${String(10 + at * 7).padStart(2, '0')}`,
    leaveSchoolTime: `15:${String(10 + at * 7).padStart(2, '0')}`,
  })),
}));
