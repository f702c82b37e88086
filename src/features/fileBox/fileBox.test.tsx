/*
 * Drives the file box through its real routes, against simulated nursery data. The tests arrange
 * that data or a failing request, press what is visible and check the screens and the requests
 * sent. The counts of folders and files they wait for follow from the data, so a change there
 * changes the expected texts. Waiting for a text before the next press matters, since the screens
 * load asynchronously.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenStack } from '@/app/ScreenStack';
import { initBizLog } from '@/common/bizLog';
import { Button } from '@/components/Button';
import { useNavigation } from '@/core/navigation';
import { answerAlert } from '@/testing/alerts';
import { nursery, renderWithApp } from '@/testing/nursery';
import { QKFileBoxRoutes } from './routes';
import { press, pressBackKey, signInWithContext, thisYear } from './testing';
import type { FileBoxDirectory } from './types';
// Loaded now, so that the first test does not wait for it.
import './screens/FileDetail';
import './screens/QKFileBox';

/**
 * Gives the stack a screen below the file box, so that the back key has somewhere to return to
 * from the root folder.
 */
function Start() {
  const navigation = useNavigation();
  return <Button onPress={() => navigation.navigate('qKFileBox')} title="はじめ" />;
}
const routes = [{ name: 'home', component: Start } as const, ...QKFileBoxRoutes];

/**
 * Returns only when the root folder's counts are shown, so a test starts with its folders and
 * files loaded.
 */
async function openFileBox() {
  await signInWithContext();
  await renderWithApp(<ScreenStack getFirstRoute={() => 'home'} routes={routes} />);
  await press('はじめ');
  await screen.findByText('6件のフォルダ、2件のファイル');
}
/**
 * Types a keyword and then puts the keyboard away, inside act so that the updates this causes are
 * applied before the test goes on.
 */
async function search(keyword: string) {
  const field = screen.getByPlaceholderText('ファイル名を入力して検索');

  await fireEvent.changeText(field, keyword);
  await act(() => window.device.keyboard.hide());
}
/**
 * The bodies of the list requests so far; at(-1) picks the latest.
 */
const lists = () => nursery.requests('POST file/zt/list').map(({ body }) => body);

test('folders open down to their files, and the back key leads up again', async () => {
  // Only folders of the system have to say whose they are.
  const forget = (folder?: FileBoxDirectory) => {
    Object.assign(folder ?? {}, { isSystem: undefined });
    folder?.children?.forEach(forget);
  };
  forget(nursery.data.fileBox.roots[0]?.folders[0]);
  await openFileBox();
  await press('園だより');
  await press(thisYear);
  await screen.findByText('5件のファイル');
  expect(screen.queryByText('利用のしかた.pdf')).toBeNull();

  // The detail loads the folders again, which are the same.
  await press('^玄関の掲示');
  await screen.findByText('保存場所');
  await pressBackKey();
  await screen.findByText(`資料Box/園だより/${thisYear}`);
  await pressBackKey();
  await screen.findByText('資料Box/園だより');

  // Takes the root's last folder out of the data while the screen still shows its contents. The
  // detail then loads the folders again without it, so the back key leads to the root, now with 5
  // folders instead of 6.
  nursery.data.fileBox.roots[0]?.folders[0]?.children?.pop();
  await press(thisYear);
  await press('^玄関の掲示');
  await screen.findByText('保存場所');
  await pressBackKey();
  await screen.findByText('5件のフォルダ、2件のファイル');
  await pressBackKey();
  await screen.findByRole('button', { name: 'はじめ' });
});

test('a search goes through all folders inside, and each file tells its own', async () => {
  const [institution] = nursery.data.institutions;
  if (institution) institution.functions = ['notice'];
  await openFileBox();
  // Neither the switch to the system tab nor opening 園のお知らせ may ask for files, so the number of
  // requests must still be this one below.
  const count = lists().length;
  await press('システムフォルダ', 'tab');
  await screen.findByText('2件のフォルダ');
  expect(screen.queryByText('園の予定')).toBeNull();
  await press('園のお知らせ');
  await screen.findByText(thisYear);
  expect(lists()).toHaveLength(count);
  await pressBackKey();

  // The spaces around the keyword must not reach the server, which is to receive just ご案内.
  await search(' ご案内 ');
  await screen.findByText(new RegExp(`園のお知らせ/${thisYear}`));
  // The root, two features and two years of each.
  expect(lists().at(-1)).toMatchObject({ keyword: 'ご案内', directoryIds: { length: 7 } });
  // A keyword of nothing but spaces ends the search and brings the folders back.
  await search(' ');
  await screen.findByText('2件のフォルダ');
});

test('the teacher chooses the order of all files', async () => {
  await openFileBox();
  await press('ファイル並べ替え');
  await press('サイズ', 'radio');
  // Cancelling must drop the pick of size: on reopening, the creation date is still the checked
  // order.
  await press('キャンセル');
  await press('ファイル並べ替え');
  expect(screen.getByRole('radio', { name: /作成日時/, checked: true })).toBeVisible();
  await press('サイズ', 'radio');
  await press('OK');
  await waitFor(() =>
    expect(lists().at(-1)).toMatchObject({ sort: { property: 'size', value: 'asc' } }),
  );
});

test('folders that did not load can be asked for again', async () => {
  await signInWithContext();
  // Only the next request for the folders fails, so the retry gets an answer.
  nursery.failures.next('GET qk-cloud/directory/zt', { status: 500, body: {} });
  await renderWithApp(<ScreenStack getFirstRoute={() => 'qKFileBox'} routes={routes} />);
  await press('再読み込み');
  expect(await screen.findByText('6件のフォルダ、2件のファイル')).toBeVisible();
});

test('a file that a colleague has deleted leaves the list once it does not open', async () => {
  await openFileBox();
  const { fileBox } = nursery.data;
  // The file goes from the data only; the list on the screen still offers it, as it would after a
  // colleague's deletion.
  fileBox.files = fileBox.files.filter(({ name }) => name !== '利用のしかた.pdf');
  await press('^利用のしかた');
  await screen.findByText('データが存在しません。');
  await pressBackKey();
  expect(await screen.findByText('6件のフォルダ、1件のファイル')).toBeVisible();
});

test('the page of a file stays until the file is deleted, and then gives way to the folder', async () => {
  initBizLog(
    () => ({}),
    () => {},
  );
  const file = nursery.data.fileBox.files.find(({ name }) => name === '利用のしかた.pdf');
  Object.assign(file ?? {}, { categoryId: null });
  await openFileBox();
  await press('^利用のしかた');
  await press('メニューを開く$');
  await press('削除', 'menuitem');
  // Holds back the answer to the deletion, so that the back key is pressed while it is under way.
  // The page has to stay until lift lets the answer through, and then gives way without another
  // press.
  const slow = nursery.failures.next('POST file/zt/batch-delete', { hold: true });
  await answerAlert('ファイルを削除します。');
  await pressBackKey();
  expect(screen.getByText('保存場所')).toBeVisible();
  slow.lift();
  expect(await screen.findByText('6件のフォルダ、1件のファイル')).toBeVisible();
});
