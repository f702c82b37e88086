import { nursery } from '@/testing/nursery';

export function noticeWith(title: string) {
  const notice = nursery.data.notices.find((it) => it.title.includes(title));
  if (!notice) throw new Error(`There is no notice "${title}".`);
  return notice;
}
