import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DateInput } from '@/components/DateInput';
import { press } from '@/testing/press';
import { renderWithApp } from '@/testing/renderWithApp';
import { Filter } from '.';

test('every way of closing the sheet applies the filter once; resetting leaves it open', async () => {
  const onClose = jest.fn();
  const onReset = jest.fn();
  await renderWithApp(<Filter onClose={onClose} onReset={onReset} />);

  const ways = [
    () => press('検索'),
    () => press('閉じる'),
    () => fireEvent.press(screen.getByTestId('Overlay__backdrop')),
  ];
  for (const [index, close] of ways.entries()) {
    await press('フィルター');
    await press('リセット');
    expect(onClose).toHaveBeenCalledTimes(index);
    await close();
    expect(onClose).toHaveBeenCalledTimes(index + 1);
    expect(screen.queryByRole('button', { name: 'リセット' })).toBeNull();
  }
  expect(onReset).toHaveBeenCalledTimes(ways.length);
});

test('a date field takes only what is confirmed', async () => {
  function Birthday() {
    const [date, setDate] = useState<Date>();
    return <DateInput placeholder="誕生日" value={date} onValueChange={setDate} />;
  }
  await renderWithApp(<Birthday />);
  const choose = async (button: string) => {
    await press('誕生日');
    await act(() => window.device.datePicker.choose(new Date(2024, 2, 5)));
    await press(button);
  };
  await choose('キャンセル');
  expect(screen.getByText('誕生日')).toBeVisible();
  await choose('OK');
  expect(screen.getByText('2024/03/05')).toBeVisible();
});
