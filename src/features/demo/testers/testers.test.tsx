import { act, fireEvent, screen } from '@testing-library/react-native';
import { turn } from '@/components/pickers/testing';
import { clearTestLogs, getTestLogs, getTestLogsWriter } from '@/core/deviceReports';
import { store } from '@/core/store';
import { location } from '@/platform/location';
import { permissions } from '@/platform/permissions';
import { findAlert } from '@/testing/alerts';
import { nursery, renderWithApp, signIn } from '@/testing/nursery';
import { findAndPress, press } from '@/testing/press';
import { TransferDemo } from '../fileSelectors/TransferDemo';
import { FetchClientTester } from '../pages/others/FetchClientTester';
import { LocationsService } from '../pages/others/LocationsService';
import { QueryCacheTester } from '../pages/others/QueryCacheTester';
import { TestLogDemo } from '../pages/others/TestLogDemo';

const { actionSheet, location: device, videos } = window.device;

test.each([200, 500])('a reply with status %d shows without the session', async (status) => {
  await signIn();
  const { token, xZrContext } = store.getState().auth;
  await renderWithApp(<FetchClientTester />);
  const url = `http://nursery/api/teaching/v4/demo/timeout?httpcode=${status}&timeout=1`;
  await fireEvent.changeText(screen.getByLabelText('URL'), url);
  await press('Fetch');
  const shown =
    status === 200
      ? String((await screen.findByText(/"status": 200/)).props.children)
      : String((await findAlert()).message);

  expect(shown).toContain(`"status": ${status}`);
  expect(shown).toContain('"Authorization": "******"');
  expect(shown).not.toContain(token);
  expect(shown).not.toContain(xZrContext);
  expect(nursery.requests('GET demo/timeout')[0]?.headers).toMatchObject({ ignoreretry: 'false' });
});

test('a filter asks the service anew only as a part of the key', async () => {
  jest.useFakeTimers();
  await renderWithApp(<QueryCacheTester />);
  const wait = () => act(() => jest.advanceTimersByTimeAsync(2000));
  const type = (field: string, text: string) =>
    fireEvent.changeText(screen.getByPlaceholderText(field), text);
  const isLoading = () => screen.queryAllByText('loading').length > 1;
  const count = (text: string) => screen.queryAllByText(text).length;
  expect(isLoading()).toBe(true);
  await wait();

  await type('filter by name（前端进行）', 'Jo');
  expect(count('[{"name":"Jo","age":2}]')).toBe(2);
  await type('filter by name（前端进行）', '');
  const all = screen.getAllByText(/"Hanae"/).length;
  await type('filter by age（后端进行）', '20');
  expect(screen.getAllByText(/"Hanae"/)).toHaveLength(all);
  await press('refetch');
  await wait();
  const old = '[{"name":"Al","age":23},{"name":"Al","age":23}]';
  expect(count(old)).toBe(2);

  await type('filter by name（后端进行）', 'Jo');
  expect(isLoading()).toBe(true);
  await wait();
  expect(count('[]')).toBe(2);
});

test('the device is followed while the page is open, and not at all once it has gone', async () => {
  const watch = jest.spyOn(location, 'watch');
  await signIn();
  device.moveTo(35.69, 139.77);
  await renderWithApp(<LocationsService />);
  expect(await screen.findByText(/latitude.*35\.69/)).toBeVisible();
  await act(async () => device.moveTo(35.7, 139.77));
  expect(screen.getByText(/latitude.*35\.7$/)).toBeVisible();
  await screen.unmount();

  watch.mockClear();
  let allow: (answer: 'granted') => void = () => {};
  const question = new Promise<'granted'>((resolve) => {
    allow = resolve;
  });
  jest.spyOn(permissions, 'check').mockReturnValue(question);
  jest.spyOn(permissions, 'request').mockReturnValue(question);
  await renderWithApp(<LocationsService />);
  await screen.unmount();
  await act(async () => allow('granted'));
  expect(watch).not.toHaveBeenCalled();
  jest.restoreAllMocks();
});

test('the test log is read by tag, and emptied', async () => {
  jest.useFakeTimers();
  await clearTestLogs();
  for (const tag of ['FCM', 'Chat', 'FCM']) await getTestLogsWriter(tag)('hello');
  await renderWithApp(<TestLogDemo />);
  expect(await screen.findAllByText(/\[FCM\] hello/)).toHaveLength(2);
  await press('All');
  expect(screen.getAllByText(/^(All|FCM|Chat)$/)).toHaveLength(4);
  await turn([2]);
  await press('OK');
  expect(await screen.findAllByText(/hello/)).toHaveLength(1);

  await press(/メニュー/);
  await fireEvent.press(screen.getByRole('menuitem', { name: 'Clear' }));
  expect(await screen.findByText('<Empty>')).toBeVisible();
  expect(screen.getByText('All')).toBeVisible();
  expect(await getTestLogs()).toEqual([]);
});

test('a video is stored in the test container, and a refused one can be sent again', async () => {
  await renderWithApp(<TransferDemo />);
  videos.next([{ path: '/a.mp4', name: 'a.mp4', still: '/a.png', size: 9, duration: 5 }]);
  await press('Pick/Take a video');
  await act(() => actionSheet.choose('動画から選択'));
  nursery.failures.next('PUT storage/:blob{.+}', { status: 403 });
  await findAndPress('transfer');
  expect(await screen.findByText(/^Result: Error: .*"TRANSFER_FAILED".* 403/)).toBeVisible();

  await press('transfer');
  expect(await screen.findByText('Result: Success: {"uploadSize":10}')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'transfer' })).toBeNull();
  expect(Object.keys(nursery.data.blobs)).toEqual([
    expect.stringMatching(/^hidamari\/gallery\/\d+\.png$/),
    expect.stringMatching(/^hidamari\/gallery\/\d+\.mp4$/),
  ]);
  await press('Reset');
  expect(screen.getByLabelText('limit')).toBeVisible();
});
