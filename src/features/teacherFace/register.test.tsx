import { act, fireEvent, screen } from '@testing-library/react-native';
import type { DetectedFace } from '@/platform/faceCamera';
import { answerAlert } from '@/testing/alerts';
import { nursery, settle } from '@/testing/nursery';
import { openAs } from '@/testing/openAs';
import { findAndPress, press } from '@/testing/press';
import { TeacherFaceRegister } from './screens/TeacherFaceRegister';

const { faceCamera, permissions } = window.device;
const png = (...bytes: number[]) => new Uint8Array([137, 80, 78, 71, ...bytes]);
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const register = 'POST register/teacher';

async function look(face: Partial<DetectedFace> = {}, times = 1) {
  for (let count = 0; count < times; count += 1) {
    await act(() => {
      faceCamera.see(face);
    });
  }
}
async function openCamera(button: string) {
  await findAndPress(button);
  const layout = { x: 0, y: 0, width: 360, height: 400 };
  const camera = await screen.findByTestId('faceCamera');
  const overlay = camera.parent?.parent;
  if (overlay) await fireEvent(overlay, 'layout', { nativeEvent: { layout } });
}
async function open() {
  permissions.set('camera', 'granted');
  await openAs('principal', <TeacherFaceRegister />);
  await openCamera('顔登録');
}
const takeButton = () => screen.getByRole('button', { name: '撮る' });

test('a face is registered in guided steps, recognised and deleted', async () => {
  await open();
  await look({ angleX: -20 });
  expect(screen.getByText('頭が下にすぎ')).toBeVisible();
  await look({ blurryValue: 1 }, 6);
  expect(screen.getByText('写真を利用することはできません。')).toBeVisible();
  await look({}, 5);
  expect(takeButton()).toBeDisabled();
  await look();
  expect(screen.getByText('認識できました。撮影してください。')).toBeVisible();

  await press('撮る');
  // By now a movement does not matter any more.
  await look({ image: png(1), angleX: 20 }, 6);
  await look({ image: png(2) }, 6);
  nursery.failures.next(register, { status: 500 });
  await press('保存');
  await settle();
  await answerAlert('内部エラー');
  await findAndPress('保存');
  await settle();
  await answerAlert('成功しました。');
  await settle();
  expect(nursery.data.faces.at(-1)?.picture).toBe(btoa(String.fromCharCode(...png(1))));

  await openCamera('検証');
  await look({ image: png(2) });
  await settle();
  expect(screen.getByText(/^顔が登録されません/)).toBeVisible();
  await look({ image: png(1) });
  await settle();
  expect(screen.getByText(/^小山 千鶴さん、/)).toBeVisible();
  await look({ image: png(2) });
  expect(nursery.requests('POST search/teacher')).toHaveLength(2);

  await press(/^閉じる（/);
  await findAndPress('削除');
  await answerAlert('顔登録情報を削除します。よろしいですか。');
  expect(await screen.findByText('顔登録の注意事項')).toBeVisible();
});

test('a face that is saved after the camera was closed shows as registered', async () => {
  await open();
  await look({}, 6);
  await press('撮る');
  await look({}, 6);
  const slow = nursery.failures.next(register, { hold: true });
  await press('保存');
  await press('閉じる');
  slow.lift();
  expect(await screen.findByRole('button', { name: '検証' })).toBeVisible();
});

test('when an answer was lost, a face is not registered twice, and the screen shows what is true', async () => {
  await open();
  const before = nursery.data.faces.length;
  await look({}, 6);
  await press('撮る');
  await look({}, 6);
  const lost = { done: true, cut: true };
  nursery.failures.next(register, lost);
  nursery.failures.next('POST face-list/teacher', lost);
  await press('保存');
  await answerAlert('ネットワーク');
  await findAndPress('保存');
  await answerAlert('成功しました。');
  expect(nursery.data.faces).toHaveLength(before + 1);

  nursery.failures.next('POST batch-delete/teacher', lost);
  await findAndPress('削除');
  await answerAlert('顔登録情報を削除します。');
  await answerAlert('ネットワーク');
  expect(await screen.findByText('顔登録の注意事項')).toBeVisible();
});

describe('with a clock', () => {
  beforeEach(() => void jest.useFakeTimers({ advanceTimers: true }));

  test('each press gives the camera a second, and a second face takes it away', async () => {
    await open();
    await look({}, 6);
    await press('撮る');
    await wait(700);
    await press('撮る');
    await wait(700);
    expect(takeButton()).toBeEnabled();
    await wait(400);
    expect(screen.getByText(/^顔が見つかりません/)).toBeVisible();
    expect(takeButton()).toBeDisabled();

    await look({}, 6);
    expect(takeButton()).toBeEnabled();
    await act(() => {
      faceCamera.see({}, {});
    });
    expect(takeButton()).toBeDisabled();
  });

  test('the trial closes by itself, also after a failed request, which is the last one', async () => {
    permissions.set('camera', 'granted');
    await openAs('teacher', <TeacherFaceRegister />);
    await openCamera('検証');
    expect(screen.getByText('閉じる（30秒）')).toBeVisible();
    nursery.failures.next('POST search/teacher', { cut: true });
    await look();
    await settle();
    await answerAlert('ネットワーク');
    await look();
    expect(nursery.requests('POST search/teacher')).toHaveLength(1);
    await wait(29_000);
    expect(screen.getByText(/^閉じる/)).toBeVisible();
    await wait(2000);
    expect(screen.queryByText(/^閉じる/)).toBeNull();
  });
});
