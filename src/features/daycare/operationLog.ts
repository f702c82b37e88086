import type { BizLogContent } from '@/common/bizLog';

interface LogSource {
  operationType: string;
  kidId: number;
  kidName?: string;
  /** Translated. */
  stageName: string;
  year: number;
  schoolDays: number;
  attendanceDays: number;
  absenceDays: number;
}

/** What the institution reads about a record that is saved or deleted. */
export const getDaycareLogContent = (source: LogSource): BizLogContent => ({
  操作: source.operationType,
  園児ID: source.kidId,
  園児名: source.kidName ?? '',
  Stage: source.stageName,
  在籍時年度: source.year,
  教育日数: source.schoolDays,
  出席: source.attendanceDays,
  欠席: source.absenceDays,
});
