const lists = {
  relation: ['母', '父', '祖母', '祖父', 'その他'],
  messageTopic: ['体調について', '持ち物について', '給食について', '行事について', 'その他'],
  messageProcessingMethod: [
    'ご連絡ありがとうございます。承知いたしました。',
    '担任からお電話いたします。少々お待ちください。',
    'お大事になさってください。',
  ],
  ninteikubun: ['1号認定', '2号認定', '3号認定'],
};

export const dataRepositories = Object.keys(lists).map((name, index) => ({ id: index + 1, name }));

export const dataRepositoryDetails = Object.values(lists).flatMap((values, index) =>
  values.map((value, orderNum) => {
    const id = (index + 1) * 100 + orderNum + 1;
    return { id, value, repositoryId: index + 1, orderNum };
  }),
);

export const relations = dataRepositoryDetails.filter(({ repositoryId }) => repositoryId === 1);

export const leaveReasons = [
  { code: 1, reason: '発熱', enable: true },
  { code: 2, reason: 'せき・鼻水', enable: true },
  { code: 3, reason: '嘔吐・下痢', enable: true },
  { code: 4, reason: '家庭の都合', enable: true },
  { code: 5, reason: 'インフルエンザ', enable: true },
  { code: 6, reason: '忌引', enable: false },
];
