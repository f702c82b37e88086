import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { initBizLog } from '@/common/bizLog';
import { answerAlert } from '@/testing/alerts';
import { nursery, renderWithApp } from '@/testing/nursery';
import { press, signInWithContext } from '../testing';
import { FileDetail } from './FileDetail';

const { actionSheet } = window.device;

async function openDetail(name: string, change: object = {}) {
  const file = nursery.data.fileBox.files.find((entry) => entry.name === name);
  Object.assign(file ?? {}, change);
  await signInWithContext();
  return renderWithApp(<FileDetail />, { params: { id: file?.id, path: '資料Box' } });
}

test('a file opens in the app or elsewhere, one without an address not at all', async () => {
  const { opened, unmount } = await openDetail('利用のしかた.pdf', { name: '利用のしかた.PDF' });
  await press('利用のしかた');
  await waitFor(() =>
    expect(actionSheet.current()?.options).toEqual([
      'アプリの中で表示する',
      'ファイルを開く',
      'キャンセル',
    ]),
  );
  await act(() => actionSheet.choose('アプリの中で表示する'));
  const uri = expect.stringMatching(/letter\.pdf$/);
  const params = { fileName: '利用のしかた.PDF', uri, cache: true };
  await waitFor(() => expect(opened).toEqual([{ name: 'pdfViewer', params }]));
  await unmount();

  await openDetail('旧システムから移行した献立.pdf');
  await fireEvent.press(await screen.findByRole('button', { name: /旧システム/ }));
  expect(actionSheet.current()).toBeUndefined();
});

test('the page follows what is done with its file', async () => {
  initBizLog(
    () => ({}),
    () => {},
  );
  await openDetail('利用のしかた.pdf', { categoryId: 3012 });
  await screen.findByText(/^ぞう組、きりん組、サッカークラブ\s+\d+年度（ぱんだ組）\s+\d+年度（サ/);
  await press('メニューを開く');
  await press('保護者公開停止', 'menuitem');
  await answerAlert('保護者公開を停止します。');
  await answerAlert('成功しました。');
  await waitFor(() => expect(screen.queryByText('公開範囲')).toBeNull());

  await press('メニューを開く');
  expect(screen.queryByRole('menuitem', { name: '保護者公開停止' })).toBeNull();
  await press('移動', 'menuitem');
  await press('資料Box');
  await press('保健だより', 'radio');
  await press('OK');
  await answerAlert('「保健だより」に移動します。');
  await answerAlert('成功しました。');
  await screen.findByText('資料Box/保健だより');
});
