interface Sample {
  /** Before today. */
  days: number;
  /** Places in the institution's list of staff; none is the service itself. */
  from?: number;
  /** A list of places, or the name of a team. */
  to: number[] | string;
  text: string;
  files?: string[];
  replies?: [from: number, text: string][];
  /** How many days it stays on top. */
  topDays?: number;
  /** Whether it may be reported done. */
  isOpen?: boolean;
  /** Whether nobody has read it yet. */
  isNew?: boolean;
  about?: 'leave' | 'comment' | 'kid' | 'event';
  activity?: 'shared' | 'expired';
}

/** What the staff of a nursery ask of each other, the newest first. */
export const samples: Sample[] = [
  {
    days: 0,
    from: 8,
    to: '幼児チーム',
    text: '明日の避難訓練は10時に始めます。\n各クラスの避難経路と人数を、朝のうちに確認しておいてください。\n集合場所は園庭の桜の木の前です。',
    topDays: 3,
    isOpen: true,
    isNew: true,
  },
  {
    days: 0,
    from: 1,
    to: [0, 8, 9],
    text: '発熱でお休みとの連絡がありました。給食の数を一つ減らしてください。',
    about: 'leave',
    isOpen: true,
  },
  {
    days: 0,
    from: 0,
    to: [1, 9, 10, 11],
    text: '来週の延長保育の当番表です。都合の悪い日があれば、水曜日までに返信してください。',
    files: ['menu.xlsx'],
    isOpen: true,
    replies: [[9, '木曜日を金曜日に替えていただけると助かります。']],
  },
  {
    days: 1,
    to: [0, 1, 3, 8],
    text: '給食アンケートの回答が締め切られました。結果は管理画面でご覧ください。',
  },
  {
    days: 1,
    from: 10,
    to: [0, 1, 8],
    text: '運動会の写真を選びました。玄関に飾るのはどれがよいでしょうか。',
    files: ['photo-1.jpg', 'photo-2.jpg', 'photo-3.jpg', 'letter.pdf'],
    replies: [
      [0, '一枚目がよいと思います。表情がとても自然ですね。'],
      [1, '私も一枚目に賛成です。'],
      [10, 'ありがとうございます。では一枚目を印刷します。'],
    ],
  },
  {
    days: 2,
    from: 9,
    to: [0, 1],
    text: '持ち物について、保護者の方からご質問が届いています。担任からの返事をお願いします。',
    about: 'comment',
    isOpen: true,
  },
  {
    days: 3,
    from: 0,
    to: '行事委員会',
    text: '行事の準備の分担を決めたいと思います。\n・会場の飾り\n・音響と司会\n・保護者の受付\n希望を返信で教えてください。',
    about: 'event',
    topDays: 14,
    replies: [
      [4, '音響を担当します。'],
      [8, '受付を希望します。去年の名札が倉庫に残っています。'],
    ],
  },
  {
    days: 4,
    from: 11,
    to: '乳児チーム',
    text: 'おむつ（Mサイズ）の在庫が残り二袋です。発注をお願いします。',
    isOpen: true,
    replies: [[0, '今日発注しました。木曜日に届きます。']],
  },
  {
    days: 5,
    from: 3,
    to: [0, 1, 9, 10],
    text: '市の研修会「乳児の午睡と安全」の案内です。参加したい方は、リンクから詳しい内容をご覧ください。',
    activity: 'shared',
  },
  {
    days: 6,
    from: 1,
    to: [0],
    text: 'ヒヤリハットの報告です。園庭のすべり台の手すりがぐらついていたので、使用を止めました。',
    files: ['photo-5.jpg'],
    topDays: 3,
    isOpen: true,
    replies: [[0, '業者に修理を頼みました。直るまで立入禁止の札を掛けておいてください。']],
  },
  {
    days: 8,
    from: 0,
    to: [1, 8, 9, 10, 11, 12],
    text: '先週の職員会議の議事録です。欠席した方は必ず目を通してください。',
    files: ['plan.docx'],
  },
  {
    days: 9,
    from: 12,
    to: [0, 1],
    text: '卵アレルギーの対応が変わりました。基本情報のメモを確認してください。',
    about: 'kid',
    isOpen: true,
  },
  {
    days: 11,
    from: 8,
    to: [0, 1, 9],
    text: '絵本の貸し出しカードがなくなりそうです。印刷をお願いできますか。',
    isOpen: true,
  },
  {
    days: 13,
    to: [0, 1, 8, 9],
    text: '健康観察の入力がまだのクラスがあります。15時までに入力してください。',
  },
  {
    days: 15,
    from: 9,
    to: [0, 10],
    text: '誕生会の司会をお願いします。台本は職員室の棚にあります。',
    replies: [[10, '承知しました。']],
  },
  {
    days: 18,
    from: 4,
    to: [0, 1, 3],
    text: '園児募集のイベントを共有します。お知り合いにもぜひお伝えください。',
    activity: 'expired',
  },
  {
    days: 21,
    from: 0,
    to: '幼児チーム',
    text: '散歩コースの工事が始まります。来月末まで、川沿いの道は使わないでください。',
    topDays: 10,
  },
  {
    days: 25,
    from: 10,
    to: [0, 1],
    text: '水遊びの道具を倉庫の右奥に片付けました。',
  },
  {
    days: 30,
    from: 1,
    to: [0, 9],
    text: '個人面談の日程表がまとまりました。重なりがないか見てください。',
    files: ['menu.xlsx'],
    isOpen: true,
  },
  {
    days: 37,
    from: 11,
    to: [0, 1, 12],
    text: '布団の乾燥サービスは、今月から第二火曜日になります。',
  },
  {
    days: 44,
    from: 0,
    to: '乳児チーム',
    text: '離乳食の段階表を新しくしました。各クラスの冷蔵庫に貼ってください。',
    files: ['letter.pdf'],
    isOpen: true,
  },
  {
    days: 52,
    from: 8,
    to: [0],
    text: '遠足のバスの見積もりが二社から届きました。机の上に置いてあります。',
  },
];
