import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { answerAlert } from '@/testing/alerts';
import { nursery } from '@/testing/nursery';
import { findAndPress, press } from '@/testing/press';

export function noticeWith(title: string) {
  const notice = nursery.data.notices.find((it) => it.title.includes(title));
  if (!notice) throw new Error(`There is no notice "${title}".`);
  return notice;
}

export const getTitle = () => screen.getByPlaceholderText('タイトルを入力してください。');
export const getTexts = () => screen.getAllByPlaceholderText('本文を入力してください。');
export const getButton = (name: string) => screen.getByRole('button', { name });

export function nth<Item>(list: Item[], index: number): Item {
  const item = list[index];
  if (item === undefined) throw new Error(`There are only ${list.length}.`);
  return item;
}

export async function write(title: string, text: string) {
  await fireEvent.changeText(getTitle(), title);
  await fireEvent.changeText(nth(getTexts(), 0), text);
}

export async function choose(row: string | RegExp, names: string[]) {
  await findAndPress(row);
  for (const name of names) {
    await userEvent.press(await screen.findByRole('checkbox', { name: new RegExp(name) }));
  }
  await findAndPress('OK');
}

export async function send() {
  await press('送信');
  await answerAlert('送信します。よろしいですか。');
}
