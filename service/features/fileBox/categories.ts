import type { FileBoxCategory } from '@/features/fileBox/types';
import { dayFrom, workYearOf } from '../../data/dates.ts';

interface FileCategory extends FileBoxCategory {
  institutionId: number;
}

/** Under which conditions parents see files: one category of every state and every scope. */
export function createCategories(today: Date, institutionId: number): FileCategory[] {
  const year = workYearOf(today);
  const noon = (days: number) => dayFrom(today, days, 12).toISOString();
  const common = {
    institutionId,
    publicStartTime: null,
    publicEndTime: null,
    publicType: 1 as const,
    classList: [],
    clubList: [],
  };
  return [
    { ...common, id: institutionId * 10 + 1, name: '園からのお便り', status: 2 },
    {
      ...common,
      id: institutionId * 10 + 2,
      name: '運動会のご案内（年長・年中クラスとサッカークラブ）',
      status: 1,
      publicStartTime: noon(20),
      publicEndTime: noon(60),
      publicType: 2,
      classList: [
        { name: 'ぞう組', year },
        { name: 'きりん組', year },
        { name: 'ぱんだ組', year: year - 1 },
      ],
      clubList: [
        { name: 'サッカークラブ', year },
        { name: 'サッカークラブ', year: year - 2 },
      ],
    },
    {
      ...common,
      id: institutionId * 10 + 3,
      name: '昨年度の資料',
      status: 3,
      publicEndTime: noon(-40),
      publicType: 3,
    },
    { ...common, id: institutionId * 10 + 4, name: '準備中の資料', status: 4 },
  ];
}
