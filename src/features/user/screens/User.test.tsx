import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { store } from '@/core/store';
import { nursery, renderWithApp, signIn } from '@/testing/nursery';
import { User } from './User';

const find = (name: string | RegExp) => screen.findByRole('button', { name });
const { biometrics } = window.device;

test('the page shows who and where one is, what waits and what is set', async () => {
  await signIn();
  const slow = nursery.failures.next('GET profile/zt/user', { hold: true });
  for (const message of nursery.data.messages) message.readBy = [];
  const { opened } = await renderWithApp(<User />);
  // The session knows the name before the service has answered.
  expect(screen.getByText('小山 千鶴')).toBeVisible();
  slow.lift();

  expect(await find(/^メーカーからのお知らせ 16/)).toBeVisible();
  expect(await find(/^言語設定 日本語/)).toBeVisible();
  await userEvent.press(await find(/^現在の学園 ひだまりこども園/));
  await userEvent.press(await find(/^顔登録/));
  expect(opened).toEqual([{ name: 'relationships' }, { name: 'teacherFaceRegister' }]);
});

test('rows follow what the institution has switched on and the device can do', async () => {
  await signIn();
  const [institution] = nursery.data.institutions;
  if (!institution) throw new Error('The nursery has no institution.');
  institution.functions = ['zazerez'];
  institution.worksSetting.facePunch = false;
  biometrics.setKind('face');
  await renderWithApp(<User />);
  expect(await screen.findByRole('switch', { name: '生体認証でログイン' })).toBeVisible();
  await waitFor(() => expect(nursery.requests('GET teacher-works/setting/zt')).toHaveLength(1));
  expect(screen.queryByText('ヘルプ')).toBeNull();
  expect(screen.queryByText('顔登録')).toBeNull();

  const guide = screen.getByRole('switch', { name: '操作ガイド の表示' });
  await fireEvent(guide, 'valueChange', false);
  expect(store.getState().introGuide).toBe(false);
  biometrics.setKind(null);
});
