import type { FileBoxDirectory, FileBoxFileDetail } from '@/features/fileBox/types';
import { dayFrom, workYearOf } from '../../data/dates.ts';
import type { Start } from '../../data/shared.ts';
import { sampleUrl } from '../../samples.ts';
import { createCategories } from './categories.ts';

/** A file without what follows from its folder and its category. */
export interface StoredFile extends Omit<
  FileBoxFileDetail,
  'isSystem' | 'category' | 'categoryName' | 'categoryStatus'
> {
  institutionId: number;
}

interface Institution {
  id: number;
}

interface Plan {
  name: string;
  files?: string[];
  folders?: Plan[];
  systemType?: string;
}

const withoutBlob = '旧システムから移行した献立.pdf';
const withPassword = '緊急時の連絡先.pdf';

const planCustom = (year: number): Plan => ({
  name: '資料Box',
  files: ['利用のしかた.pdf', '年間行事予定表.xlsx'],
  folders: [
    {
      name: '園だより',
      folders: [
        {
          name: `${year}年度`,
          files: [
            '園だより4月号.pdf',
            '園だより5月号.pdf',
            '園だより6月号.pdf',
            'クラス懇談会のご案内（0・1・2歳児クラス保護者様向け・最終版・差し替え済み）.docx',
            '玄関の掲示.jpg',
          ],
        },
        { name: `${year - 1}年度`, files: ['園だより3月号.pdf'] },
      ],
    },
    {
      name: '給食',
      folders: [
        { name: '献立表', files: ['今月の献立.xlsx', '離乳食の進め方.pdf', withoutBlob] },
        { name: '食物アレルギー対応', files: [withPassword] },
      ],
    },
    {
      name: '行事',
      folders: [
        {
          name: '運動会',
          folders: [{ name: 'プログラム', files: ['会場の配置.jpg', '入場門.jpg'] }],
          files: ['運動会のしおり.pdf', '役割分担.xlsx'],
        },
        { name: '生活発表会' },
      ],
    },
    { name: '保健だより', files: ['感染症の登園基準.pdf', '内科健診の日程'] },
    {
      name: '防災・安全管理マニュアル（避難訓練・不審者対応・緊急連絡網を含む）',
      files: ['避難経路.jpg'],
    },
    { name: '各種様式' },
  ],
});

const planSystem = (year: number): Plan => {
  const years = (file: string) => [
    { name: `${year}年度`, files: [file] },
    { name: `${year - 1}年度` },
  ];
  return {
    name: 'システムフォルダ',
    folders: [
      { name: '業務ボード', systemType: 'task', folders: years('買い出しの一覧.xlsx') },
      { name: '園のお知らせ', systemType: 'notice', folders: years('遠足のご案内.pdf') },
      { name: '園の予定', systemType: 'event', folders: years('保護者会の資料.pdf') },
      { name: '請求のお知らせ', systemType: 'billnotice', folders: years('教材費の内訳.pdf') },
    ],
  };
};

/** Two thousand files, a hundred of them in each folder. */
const planPhotos: Plan = {
  name: '写真の記録',
  folders: Array.from({ length: 20 }, (_, folder) => ({
    name: `第${folder + 1}週`,
    files: Array.from({ length: 100 }, (_, file) => `写真${folder + 1}-${file + 1}.jpg`),
  })),
};

function sampleFor(institution: Institution, name: string, id: number) {
  if (name === withoutBlob) return null;
  const toUrl = (sample: Parameters<typeof sampleUrl>[2]) =>
    sampleUrl(institution, 'qk-file', sample);
  if (name === withPassword) return toUrl('contacts.pdf');
  if (name.endsWith('.jpg')) return toUrl(`photo-${id % 100}.jpg`);
  if (name.endsWith('.xlsx')) return toUrl('menu.xlsx');
  return toUrl(name.endsWith('.pdf') ? 'letter.pdf' : 'plan.docx');
}

/** Folders and files are numbered separately, so one number can stand for one of each. */
export function createFileBox({ random, today, size, institutions, teachers }: Start) {
  const year = workYearOf(today);
  const categories = institutions.flatMap(({ id }) => createCategories(today, id));

  const perInstitution = institutions.map((institution) => {
    const staff = teachers.filter(({ institutionId }) => institutionId === institution.id);
    const published = categories.filter(({ institutionId }) => institutionId === institution.id);
    const files: StoredFile[] = [];
    let folderCount = 0;

    function addFile(name: string, directoryId: number) {
      const id = institution.id * 10_000 + files.length;
      const [creator, updater] = [random.pick(staff), random.pick(staff)];
      const days = -random.between(2, 300);
      files.push({
        id,
        institutionId: institution.id,
        directoryId,
        name,
        url: sampleFor(institution, name, id),
        size: random.between(12_000, 9_000_000),
        remark: random.chance(0.4) ? '印刷して各クラスに掲示してください。' : '',
        creatorId: creator.id,
        creatorName: creator.name,
        createDate: dayFrom(today, days, random.between(8, 18), 5).toISOString(),
        updaterName: updater.name,
        updateDate: dayFrom(today, days + 1, 9, 30).toISOString(),
        categoryId: random.chance(0.5) ? random.pick(published).id : null,
      });
    }
    function build({ name, files: names = [], folders, systemType }: Plan, isSystem: boolean) {
      const id = institution.id * 10_000 + folderCount++;
      for (const file of names) addFile(file, id);
      const folder: FileBoxDirectory = { id, name, isSystem, ...(systemType && { systemType }) };
      if (folders) folder.children = folders.map((inside) => build(inside, isSystem));
      return folder;
    }
    const custom = planCustom(year);
    if (size === 'large' && institution.id === 301) custom.folders?.push(planPhotos);
    const roots = [build(custom, false), build(planSystem(year), true)];
    return { roots: { institutionId: institution.id, folders: roots }, files };
  });

  return {
    roots: perInstitution.map(({ roots }) => roots),
    files: perInstitution.flatMap(({ files }) => files),
    categories,
    maxSizeB: (size === 'large' ? 20 : 1) * 1024 ** 3,
  };
}
