/** Photos stand among the paragraphs under the name of their sample. */
export interface Sample {
  /** Before today; after it for those that wait for their day. */
  days: number;
  /** Place in the institution's list of staff. */
  from: number;
  /** Places in the list of classes, everybody, or the first kids of a class. */
  to: number[] | 'all' | { kids: number; of: number };
  /**
   * Goes into the notice as it stands, while the body is also turned into HTML. Titles need not
   * differ from each other, because a notice gets its id by counting and nothing looks it up by
   * title.
   */
  title: string;
  /**
   * Each entry becomes one block, in this order. An entry is a photo only when the whole of it is
   * a name like "photo-4.jpg"; a sentence that mentions one stays text. A line break inside an
   * entry is kept in the block and becomes a <br> in the HTML. Samples with their own html leave
   * this empty, which makes their list of blocks empty too; if both were given, the html would win
   * as content and the blocks would still come from here.
   */
  body: string[];
  /**
   * The first name is the one the receivers see, the second picks the file behind it, so the two
   * may differ: "出欠票.docx" opens plan.docx. Left out, the notice has an empty list of attachments.
   * Each file also draws its size from the shared random, so one more file here changes what later
   * notices draw.
   */
  files?: [name: string, sample: 'letter.pdf' | 'plan.docx' | 'menu.xlsx'][];
  /**
   * Names have to equal those in the list of labels at the end, character by character; another
   * name is dropped in silence and the notice just has one label fewer. The lookup does not regard
   * "enable", so a disabled label can still be attached.
   */
  labels?: string[];
  /**
   * Sets two fields of the notice at once: importance becomes 1 instead of 0, and rangeType 2
   * instead of 1. It is independent of the status, so a scheduled notice can be urgent as well.
   */
  isUrgent?: boolean;
  /** Was given a time to be sent. */
  isAuto?: boolean;
  /**
   * Left out, the notice counts as sent, and only then are seals planned for it. A draft has no
   * send time, whatever isAuto says. A scheduled one needs isAuto beside it, since without that
   * its send time would be the moment of writing and not the day it waits for; with days above 0
   * it is marked as stuck.
   */
  status?: 'draft' | 'scheduled';
  /** Was written on a computer, where the body is one piece of HTML. */
  html?: string;
}

/**
 * Stands in as the whole content of a notice, so it has to be finished HTML: the step that wraps
 * paragraphs and replaces line breaks is passed over. The line breaks in this literal are part of
 * the string, but they fall between cells and rows, where a browser does not show them.
 */
const table = `<p>来月の献立から、人気のメニューをご紹介します。</p><table border="1"><tr><th>曜日</th>
<th>おすすめ</th></tr><tr><td>月</td><td>豆腐ハンバーグ</td></tr><tr><td>水</td><td>五目うどん</td></tr>
</table><p><b>レシピは玄関の掲示板にあります。</b></p>`;

/** What a nursery writes to its families, the newest first. */
export const samples: Sample[] = [
  {
    days: 0,
    from: 0,
    to: 'all',
    title: '本日のお迎えについて',
    body: [
      '大雨の予報のため、可能な方は16時までにお迎えをお願いします。\n延長保育は通常どおり行います。',
      '園の前の道路は冠水しやすいため、車でお越しの方は裏門をご利用ください。',
    ],
    isUrgent: true,
    labels: ['連絡'],
  },
  {
    days: 0,
    from: 1,
    to: [1, 2],
    title: '今週の活動のようす',
    body: [
      'お天気に恵まれ、毎日園庭で元気に遊びました。',
      'photo-4.jpg',
      '砂場では大きなお山が完成しました。トンネルが貫通すると、みんなで大喜びでした。',
      'photo-7.jpg',
    ],
    labels: ['クラスだより'],
  },
  {
    days: 1,
    from: 0,
    to: 'all',
    title: '園だよりと来月の献立表',
    body: [
      '園だよりと来月の献立表をお届けします。\nアレルギーのあるお子さまの献立表は、別にお渡しします。',
    ],
    files: [
      ['園だより.pdf', 'letter.pdf'],
      ['献立表.xlsx', 'menu.xlsx'],
    ],
    labels: ['園だより', '給食'],
  },
  {
    days: 2,
    from: 9,
    to: [5],
    title: 'お弁当の日の持ち物',
    body: [
      '来週の水曜日はお弁当の日です。\n・お弁当（保冷剤を付けてください）\n・おはし\n・おしぼり\n・レジャーシート',
      'すべての持ち物に名前を書いてください。',
    ],
    labels: ['持ち物'],
    isAuto: true,
  },
  {
    days: 3,
    from: 0,
    to: 'all',
    title: '感染性胃腸炎が発生しました',
    body: [
      '園内で感染性胃腸炎の報告が3件ありました。\n嘔吐や下痢の症状があるときは登園を控え、園までご連絡ください。',
    ],
    isUrgent: true,
    labels: ['保健'],
  },
  {
    days: 5,
    from: 1,
    to: { kids: 4, of: 1 },
    title: '面談の日程が決まりました',
    body: ['ご希望をもとに、面談の日程を組みました。\n当日は直接、保育室までお越しください。'],
    files: [['面談の日程.xlsx', 'menu.xlsx']],
  },
  {
    days: 6,
    from: 0,
    to: 'all',
    title: '避難訓練を行います',
    body: [
      '明日の10時から、地震を想定した避難訓練を行います。',
      '引き渡しの練習はありません。防災頭巾が小さくなっていないか、ご確認ください。',
    ],
    labels: ['行事'],
  },
  {
    days: 8,
    from: 12,
    to: [2, 3],
    title: 'お誕生会をしました',
    body: [
      '今月お誕生日を迎えた8人のお友だちを、みんなでお祝いしました。',
      'photo-3.jpg',
      '手作りの冠をかぶって、少し照れながらも、大きな声で名前を言えました。',
    ],
    labels: ['行事', 'クラスだより'],
  },
  {
    days: 9,
    from: 3,
    to: 'all',
    title: '給食だより',
    body: [],
    html: table,
    labels: ['給食'],
  },
  {
    days: 12,
    from: 0,
    to: 'all',
    title: '駐車場の利用について、近隣の方からのご意見と、これからのお願い',
    body: [
      '送り迎えの時間の路上駐車について、近隣の方からご意見をいただきました。\n駐車は10分以内とし、エンジンを切ってください。',
    ],
    labels: ['連絡'],
  },
  {
    days: 14,
    from: 8,
    to: [4, 5],
    title: '歯科検診の結果をお渡しします',
    body: ['歯科検診の結果を、本日お子さまのかばんに入れました。'],
    labels: ['保健'],
  },
  {
    days: 16,
    from: 10,
    to: [0],
    title: '布団カバーの持ち帰り',
    body: ['週末に布団カバーをお返しします。洗濯をして、月曜日にお持ちください。'],
    labels: ['持ち物'],
  },
  {
    days: 20,
    from: 0,
    to: 'all',
    title: '保護者会のご案内',
    body: [
      '下記のとおり保護者会を開きます。\n時間：17時30分から18時30分\n場所：ホール',
      'お子さまは保育室でお預かりします。',
    ],
    files: [['出欠票.docx', 'plan.docx']],
    labels: ['行事'],
  },
  {
    days: 24,
    from: 1,
    to: [1],
    title: '絵本の貸し出しを始めます',
    body: ['毎週金曜日に、絵本を一冊ずつ貸し出します。\n絵本バッグをご用意ください。'],
  },
  {
    days: 29,
    from: 0,
    to: 'all',
    title: '園だより',
    body: ['今月の園だよりをお届けします。'],
    files: [['園だより.pdf', 'letter.pdf']],
    labels: ['園だより'],
  },
  {
    days: 35,
    from: 3,
    to: 'all',
    title: '写真の販売について',
    body: ['行事の写真を、玄関で販売します。見本をご覧のうえ、封筒でお申し込みください。'],
  },
  {
    days: 41,
    from: 0,
    to: [3, 4, 5],
    title: '遠足のご案内',
    body: ['遠足のしおりをお送りします。雨のときは翌日に延期します。', 'photo-9.jpg'],
    files: [['遠足のしおり.pdf', 'letter.pdf']],
    labels: ['行事', '持ち物'],
  },
  {
    days: 0,
    from: 0,
    to: [0, 1, 2],
    title: '製作の材料を集めています',
    body: ['来週の製作で使います。\n・牛乳パック\n・ラップの芯\n・きれいな空き箱'],
    labels: ['持ち物'],
    status: 'draft',
  },
  {
    days: 1,
    from: 1,
    to: [1],
    title: '身体測定の結果',
    body: ['身体測定を行いました。みんな大きくなっています。', 'photo-2.jpg'],
    labels: ['保健'],
    status: 'draft',
  },
  {
    days: 4,
    from: 0,
    to: 'all',
    title: '来月の保育時間',
    body: [],
    html: '<p>来月の<b>保育時間</b>をお知らせします。（作成中）</p>',
    status: 'draft',
  },
  {
    days: -1,
    from: 0,
    to: 'all',
    title: '土曜保育の申し込み',
    body: ['来月の土曜保育の申し込みを受け付けます。\n締め切りは来週の金曜日です。'],
    labels: ['連絡'],
    isAuto: true,
    status: 'scheduled',
  },
  {
    days: -4,
    from: 0,
    to: [3, 4, 5],
    title: '園外保育の持ち物',
    body: ['水筒と帽子を忘れずにお持ちください。'],
    isUrgent: true,
    labels: ['持ち物'],
    isAuto: true,
    status: 'scheduled',
  },
  {
    // The service could not send it: its time has passed.
    days: 1,
    from: 0,
    to: [5],
    title: '小学校との交流会',
    body: ['小学校の体育館で、一年生と一緒に遊びます。'],
    labels: ['行事'],
    isAuto: true,
    status: 'scheduled',
  },
];

/** Ready texts for what comes every month. */
export const templates = [
  {
    title: '発熱によるお迎えのお願い',
    textContent:
      'お子さまが発熱しています。\nお迎えをお願いいたします。\n\n到着の予定時刻を、園までお電話でお知らせください。',
    importance: 1,
    labels: ['保健', '連絡'],
  },
  {
    title: '園だより',
    textContent:
      '今月の園だよりをお届けします。\n添付のファイルをご覧ください。\n\nご不明な点は、担任までお問い合わせください。\nいつもご協力をいただき、ありがとうございます。',
    importance: 0,
    labels: ['園だより'],
  },
  {
    title: 'お弁当の日',
    textContent: '明日はお弁当の日です。\nお弁当、おはし、おしぼり、水筒をお持たせください。',
    importance: 0,
    labels: ['持ち物', '昨年度の行事'],
  },
  {
    title: '臨時休園',
    textContent: '警報が発令されたため、本日は臨時休園といたします。',
    importance: 1,
    labels: [],
  },
] as const;

/** What the institution sorts its notices by; the last ones belong to other features. */
export const labels = [
  { name: '行事', color: 'orange', code: 1, enable: true },
  { name: '保健', color: 'red', code: 2, enable: true },
  { name: '給食', color: 'green', code: 3, enable: true },
  { name: '持ち物', color: 'blue', code: 4, enable: true },
  { name: '園だより', color: 'purple', code: 5, enable: true },
  { name: 'クラスだより', color: 'pink', code: 6, enable: true },
  { name: '連絡', color: 'darkBlue', code: 7, enable: true },
  { name: '昨年度の行事', color: 'black', code: 8, enable: false },
  { name: '申込管理', color: 'yellow', code: 92, enable: true },
] as const;
