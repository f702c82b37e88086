import { screen } from '@testing-library/react-native';
import { Text } from '@/components/Text';
import { nursery, renderWithApp, signIn } from '@/testing/nursery';
import { useHolidayMapQuery } from './holidays';

function Name({ day }: { day: string }) {
  const { data } = useHolidayMapQuery();
  return <Text>{data ? `${day} ${data.get(day)?.name ?? '-'}` : 'loading'}</Text>;
}

test('one request brings the holidays of all years, the later of two on one day', async () => {
  await signIn();
  nursery.data.holidays = [
    { _id: 'a', day: '2026-05-05', name: 'こどもの日' },
    { _id: 'b', day: '2026-05-05T00:00:00+09:00', name: '端午の節句' },
  ];
  await renderWithApp(<Name day="2026-05-05" />);
  expect(await screen.findByText('2026-05-05 端午の節句')).toBeVisible();
  expect(nursery.requests('GET communication/v3/holiday').map(({ query }) => query)).toEqual([
    { filter: '{"startDate":"2000-04-01","endDate":"2079-03-31"}' },
  ]);
});
