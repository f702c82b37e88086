import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from '@/components/Text';
import { useQuery } from '@/core/query';
import * as launch from '@/platform/launch';
import { renderWithApp } from '@/testing/nursery';
import { lazyPart, lazyScreen } from '.';

const { network } = window.device;

test('a screen whose code did not arrive can be tried again, and then opens at once', async () => {
  const reportError = jest.spyOn(console, 'error').mockImplementation(() => {});
  const load = jest
    .fn(async () => () => <Text>園児一覧</Text>)
    .mockRejectedValueOnce(new Error('no connection'));
  const Kids = lazyScreen(load);
  const { unmount } = await renderWithApp(<Kids />);
  await userEvent.press(await screen.findByRole('button', { name: '再読み込み' }));
  expect(await screen.findByText('園児一覧')).toBeVisible();
  await unmount();

  await renderWithApp(<Kids />);
  expect(screen.getByText('園児一覧')).toBeVisible();
  expect(load).toHaveBeenCalledTimes(2);
  reportError.mockRestore();
});

test('a screen that was opened without a connection says so, and comes with the connection', async () => {
  const reportError = jest.spyOn(console, 'error').mockImplementation(() => {});
  const missing = Object.assign(new Error('kids.js'), { name: 'AsyncRequireError' });
  const load = jest.fn(async () => () => <Text>園児一覧</Text>).mockRejectedValueOnce(missing);
  const Kids = lazyScreen(load);
  network.set(false);
  await renderWithApp(<Kids />);
  expect(await screen.findByText('ネットワークに接続していません。')).toBeVisible();
  await act(async () => network.set(true));
  expect(await screen.findByText('園児一覧')).toBeVisible();
  reportError.mockRestore();
});

test('whoever does not want to wait for the code of a screen goes back', async () => {
  const Kids = lazyScreen(() => new Promise<never>(() => {}));
  const Stack = createNativeStackNavigator<{ menu: undefined; kids: undefined }>();
  await renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="menu">
        {({ navigation }) => <Text onPress={() => navigation.navigate('kids')}>園児情報</Text>}
      </Stack.Screen>
      <Stack.Screen component={Kids} name="kids" />
    </Stack.Navigator>,
  );
  const getBack = () => screen.queryByRole('button', { name: '戻る' });
  expect(getBack()).toBeNull();
  await userEvent.press(screen.getByText('園児情報'));
  await userEvent.press(await screen.findByRole('button', { name: '戻る' }));
  await waitFor(() => expect(getBack()).toBeNull());
  expect(screen.getByText('園児情報')).toBeVisible();
});

test('a part of a screen fails alone, and can be asked for again', async () => {
  const reportError = jest.spyOn(console, 'error').mockImplementation(() => {});
  const Map = lazyPart(
    jest.fn(async () => () => <Text>地図</Text>).mockRejectedValueOnce(new Error('no connection')),
  );
  await renderWithApp(
    <>
      <Text>バス</Text>
      <Map />
    </>,
  );
  await userEvent.press(await screen.findByRole('button', { name: '再読み込み' }));
  expect(await screen.findByText('地図')).toBeVisible();
  expect(screen.getByText('バス')).toBeVisible();
  reportError.mockRestore();
});

test('code that has gone with its release is asked for again only where no newer one is to be had', async () => {
  const reportError = jest.spyOn(console, 'error').mockImplementation(() => {});
  const reload = jest.spyOn(launch, 'reloadApp').mockRejectedValue(new Error('no newer release'));
  const gone = Object.assign(new Error('kids.js'), { name: 'OutdatedError' });
  const Kids = lazyScreen(
    jest.fn(async () => () => <Text>園児一覧</Text>).mockRejectedValueOnce(gone),
  );
  await renderWithApp(<Kids />);
  expect(await screen.findByText(/アプリが新しくなりました/)).toBeVisible();
  expect(reload).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('button', { name: '再読み込み' }));
  expect(await screen.findByText('園児一覧')).toBeVisible();
  expect(reload).toHaveBeenCalledTimes(1);
  reportError.mockRestore();
  reload.mockRestore();
});

test('a screen that breaks on its data asks for them anew', async () => {
  const reportError = jest.spyOn(console, 'error').mockImplementation(() => {});
  const fetch = jest
    .fn(async () => ({ name: '結衣' }))
    .mockResolvedValueOnce(JSON.parse('{"name":{}}'));
  const Kid = lazyScreen(async () => () => {
    const { data } = useQuery(['kid'], fetch, { staleTime: Infinity });
    return data ? <Text>{data.name.slice(0)}</Text> : null;
  });
  await renderWithApp(<Kid />);
  await userEvent.press(await screen.findByRole('button', { name: '再読み込み' }));
  expect(await screen.findByText('結衣')).toBeVisible();
  reportError.mockRestore();
});
