import { fireEvent, screen } from '@testing-library/react-native';
import { nursery } from '@/testing/nursery';
import { findAndPress } from '@/testing/press';

export function momentWith(remark: string) {
  const moment = nursery.data.moments.find((it) => it.remark.includes(remark));
  if (!moment) throw new Error(`There is no moment "${remark}".`);
  return moment;
}

export async function chooseClass() {
  await findAndPress(/^クラスの選択/);
  await fireEvent.press(await screen.findByRole('checkbox', { name: /ひよこ組/ }));
  await findAndPress('OK');
}
export const getRemark = () => screen.getByPlaceholderText('内容を記入してください');
