import { screen, userEvent } from '@testing-library/react-native';
import { Pressable, Text } from 'react-native';
import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useQuery } from '@/core/query';
import { buildPermissions, useFeatureEnableQuery } from '@/core/teacher';
import { nursery, renderHookWithApp, renderWithApp, settle, signIn } from './nursery';

async function getTeams() {
  const uri = buildUri('teachingV2', 'teacher/team/list');
  return (await FetchClient.get<ApiEnvelope<{ name: string }[]>>(uri)).data.data;
}

function Teams() {
  const { eventId } = useRouteParams<'eventDetail'>();
  const navigation = useNavigation();
  const { data } = useQuery(['teams'], getTeams);
  return data?.map(({ name }) => (
    <Pressable key={name} onPress={() => navigation.navigate('eventDetail', { eventId })}>
      <Text>{name}</Text>
    </Pressable>
  ));
}

test('a screen reads from the nursery and opens another screen', async () => {
  await signIn();
  const { opened } = await renderWithApp(<Teams />, { params: { eventId: '7' } });
  const [team] = await screen.findAllByText(/./);
  if (!team) throw new Error('No team shows.');
  await userEvent.press(team);

  expect(opened).toEqual([{ name: 'eventDetail', params: { eventId: '7' } }]);
  expect(nursery.requests('GET teacher/team/list')).toHaveLength(1);
});

test('the nursery has switched every menu on, and its head may open them all', async () => {
  await signIn();
  const { result } = await renderHookWithApp(useFeatureEnableQuery);
  await settle();
  expect(result.current.data).toEqual(Object.keys(buildPermissions()));
});
