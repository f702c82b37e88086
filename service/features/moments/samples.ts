/**
 * Describes example moments without naming real ids, so that the same list fits any institution.
 * Senders and classes are places in that institution's own lists, and days count back from today.
 * createMoments turns each entry into a moment, and the place of the entry in the list gives its
 * moment id and the id of its video. Without photos an entry becomes a video; without isDraft it
 * counts as sent.
 */
export interface Sample {
  /** So many days ago, at this time. */
  days: number;
  /**
   * Spread into dayFrom behind the day, so the order of the two numbers matters.
   */
  time: [hours: number, minutes: number];
  isDraft?: true;
  /** The place of the sender among the staff. */
  from: number;
  /** Places of classes, some kids of one class, or a club. */
  to: 'all' | number[] | { kids: number; of: number } | { club: number };
  /** The first picture of the album, and how many; without them there is a video. */
  photos?: [first: number, count: number];
  /**
   * May be empty, and may hold line breaks.
   */
  remark: string;
}

/**
 * Put new entries at the end where possible: one in the middle shifts the ids of those behind it,
 * and the pictures of their videos. The list need not be in order of time, since the answers sort
 * it. Photo counts stay within the 30 that a written moment may have, and ranges may overlap or
 * run past the last picture, where they go round. The drafts stand at the end and include one
 * without text and one with a video.
 */
export const samples: Sample[] = [
  {
    days: 0,
    time: [8, 5],
    from: 2,
    to: [2],
    photos: [0, 5],
    remark:
      '朝の園庭で、あじさいにかたつむりを見つけました。「おうちはどこかな？」と、みんなでそっとのぞき込んでいました。',
  },
  {
    days: 0,
    time: [7, 50],
    from: 0,
    to: 'all',
    photos: [5, 12],
    remark:
      '先週の土曜参観の様子です。ご参加いただき、ありがとうございました。\n写真は7月末までご覧いただけます。',
  },
  {
    days: 1,
    time: [16, 20],
    from: 3,
    to: [3],
    remark: '初めての縄跳び、10回跳べた子もいました！',
  },
  {
    days: 1,
    time: [15, 45],
    from: 1,
    to: [0],
    photos: [17, 3],
    remark: '手形で作ったお魚です。ひんやりする絵の具に、みんな目を丸くしていました。',
  },
  {
    days: 2,
    time: [16, 10],
    from: 4,
    to: { kids: 3, of: 4 },
    photos: [20, 2],
    remark: '当番さん、配膳のお手伝いをありがとう。',
  },
  {
    days: 5,
    time: [17, 0],
    from: 1,
    to: [0, 1],
    photos: [22, 9],
    remark: 'お散歩で公園まで行きました。',
  },
  {
    days: 5,
    time: [15, 30],
    from: 5,
    to: { club: 0 },
    remark: '発表会に向けて練習中です。おうちでもたくさん聞いてあげてください。',
  },
  { days: 6, time: [16, 40], from: 2, to: [2, 3], photos: [31, 1], remark: '' },
  {
    days: 7,
    time: [16, 0],
    from: 4,
    to: [4],
    photos: [32, 6],
    remark: 'さつまいもの苗を植えました。秋の収穫が楽しみです。',
  },
  {
    days: 8,
    time: [15, 50],
    from: 5,
    to: [5],
    photos: [38, 30],
    remark: '春の遠足のアルバムです。動物園では、きりんの長い首にびっくり！',
  },
  {
    days: 9,
    time: [16, 30],
    from: 3,
    to: [3],
    photos: [8, 4],
    remark: '粘土でお弁当を作りました。',
  },
  { days: 12, time: [16, 15], from: 1, to: [1], remark: 'おもちゃのお片づけ、競争です。' },
  {
    days: 13,
    time: [17, 5],
    from: 0,
    to: 'all',
    photos: [12, 8],
    remark: '5月生まれのお誕生会を開きました。おめでとうございます！',
  },
  {
    days: 15,
    time: [15, 40],
    from: 2,
    to: [2],
    photos: [20, 3],
    remark: 'シャボン玉、飛んだかな？',
  },
  {
    days: 20,
    time: [16, 25],
    from: 4,
    to: [4, 5],
    photos: [23, 10],
    remark: '避難訓練のあと、消防車を見せていただきました。',
  },
  {
    days: 28,
    time: [16, 0],
    from: 3,
    to: [3],
    photos: [33, 2],
    remark: 'こいのぼりを作りました。',
  },
  {
    days: 0,
    time: [8, 20],
    isDraft: true,
    from: 2,
    to: [2],
    photos: [40, 4],
    remark: 'プール開きの準備をしました。',
  },
  { days: 1, time: [17, 30], isDraft: true, from: 0, to: 'all', photos: [44, 10], remark: '' },
  {
    days: 2,
    time: [12, 40],
    isDraft: true,
    from: 4,
    to: { kids: 2, of: 4 },
    remark: '転んでも、自分で立ち上がれました。',
  },
  {
    days: 6,
    time: [18, 0],
    isDraft: true,
    from: 1,
    to: [0, 1],
    photos: [2, 3],
    remark: '給食の様子です。あとで文章を足します。',
  },
];
