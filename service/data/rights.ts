import type { Functionality } from '@/common/constant';

const view = {
  園児情報_閲覧: 10010,
  出欠管理: 10110,
  保育日誌_閲覧: 10120,
  指導要録_閲覧: 10150,
  連絡帳_閲覧: 11901,
  申込管理_閲覧: 10300,
  打刻実績_閲覧: 10310,
  欠席連絡: 10210,
  園バス: 10212,
  メッセージ: 10220,
  健康観察: 10222,
  園のお知らせ_閲覧: 10230,
  動画チャンネル_閲覧: 10260,
  園の予定_閲覧: 10263,
  業務ボード: 10410,
  VAzade: 10510,
  教職員アプリ出退勤打刻: 11703,
  教職員アプリ勤務表: 11706,
  アプリシフト希望: 11712,
} as const;
const write = {
  保育日誌_編集: 10130,
  連絡帳_編集: 11902,
  園のお知らせ_作成: 10240,
  動画チャンネル_作成: 10261,
  打刻実績_編集: 10311,
  アプり位置共有: 11307,
} as const;
const manage = {
  園児情報_編集: 10020,
  保育日誌_承認: 10140,
  指導要録_編集: 10160,
  申込管理_編集: 10301,
  メッセージ_管理: 10221,
  園のお知らせ_管理: 10250,
  動画チャンネル_管理: 10262,
  VAzade_管理: 10520,
  勤務打刻_一覧: 11701,
  教職員申請管理一覧: 11707,
  すべてのクラス_にアクセス可能: 10810,
  すべてのグループ_にアクセス可能: 10820,
} as const;

const names = { ...view, ...write, ...manage } satisfies Partial<typeof Functionality>;

export const may = (teacher: { functionalityIds: number[] }, right: keyof typeof names) =>
  teacher.functionalityIds.includes(names[right]);

/** What each role may do, in the numbers of the service's permissions. */
export const rights = {
  leader: Object.values(names),
  classTeacher: Object.values({ ...view, ...write }),
  assistant: [view.園児情報_閲覧, view.出欠管理, view.欠席連絡, view.教職員アプリ出退勤打刻],
};
