import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { nursery, renderWithApp, signIn } from '@/testing/nursery';
import { press, pressBackKey, thisYear } from '../testing';
import { FileBoxSelector } from './FileBoxSelector';
// Loaded now, so that the first test does not wait for it.
import './FileBoxOverlay';

const isOpen = () => screen.queryByRole('tab', { name: 'システムフォルダ' }) !== null;

async function openPicker() {
  const onOK = jest.fn();
  await signIn();
  await renderWithApp(<FileBoxSelector onOK={onOK} />);
  await press('資料Box利用');
  return onOK;
}

test('files of several folders are handed over in the order in which they were ticked', async () => {
  const onOK = await openPicker();
  for (const name of ['年間行事予定表', '利用のしかた', '年間行事予定表'])
    await press(name, 'checkbox');
  await press('保健だより');
  await press('感染症', 'checkbox');
  await press('システムフォルダ', 'tab');
  await fireEvent.changeText(screen.getByPlaceholderText('ファイル名を入力して検索'), '遠足');
  await act(() => window.device.keyboard.hide());
  await press('遠足のご案内', 'checkbox');
  await press('次へ（3件）');

  const [[files]] = onOK.mock.calls;
  expect(files.map(({ name }: { name: string }) => name)).toEqual([
    '利用のしかた.pdf',
    '感染症の登園基準.pdf',
    '遠足のご案内.pdf',
  ]);
  await waitFor(() => expect(isOpen()).toBe(false));
});

test('the back key leads up the folders and out, and leaves nothing ticked', async () => {
  const onOK = await openPicker();
  await press('利用のしかた', 'checkbox');
  await press('園だより');
  await press(thisYear);
  await screen.findByText('玄関の掲示.jpg');
  await pressBackKey();
  await screen.findByText('資料Box/園だより');
  await pressBackKey();
  expect(isOpen()).toBe(true);
  await pressBackKey();
  await waitFor(() => expect(isOpen()).toBe(false));

  await press('資料Box利用');
  await screen.findByRole('checkbox', { name: /利用のしかた/, checked: false });
  expect(screen.getByRole('button', { name: '次へ', disabled: true })).toBeVisible();
  expect(onOK).not.toHaveBeenCalled();
  expect(nursery.requests('GET category/zt/list')).toEqual([]);
});
