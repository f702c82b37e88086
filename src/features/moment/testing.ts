import { nursery } from '@/testing/nursery';

export function momentWith(remark: string) {
  const moment = nursery.data.moments.find((it) => it.remark.includes(remark));
  if (!moment) throw new Error(`There is no moment "${remark}".`);
  return moment;
}
