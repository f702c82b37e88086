import { screen, userEvent } from '@testing-library/react-native';
import { View } from 'react-native';
import { Badge, type BadgeProps } from '@/components/Badge';
import { renderWithApp } from '@/testing/renderWithApp';
import { ListItem } from '.';

const kid = { id: 7, name: '山田 花子' };

test('the row is pressed with its item, its header and footer are not', async () => {
  const onPress = jest.fn();
  const onLongPress = jest.fn();
  const row = (disabled: boolean) => (
    <ListItem
      disabled={disabled}
      footerElement="既読"
      headerElement={() => null}
      item={kid}
      onLongPress={onLongPress}
      onPress={onPress}
      titleElement={({ name }) => name}
    />
  );
  const { rerender } = await renderWithApp(row(false));
  await userEvent.press(screen.getByText('既読'));
  expect(onPress).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('button', { name: '山田 花子' }));
  await userEvent.longPress(screen.getByRole('button'));
  expect([...onPress.mock.calls, ...onLongPress.mock.calls]).toEqual([[kid], [kid]]);

  await rerender(row(true));
  await userEvent.press(screen.getByText('山田 花子'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each<[BadgeProps, string]>([
  [{ value: 0 }, ''],
  [{ value: 99 }, '99'],
  [{ value: 100 }, '99+'],
  [{ value: 10, maxValue: 9 }, '9+'],
  [{ value: 5, showValue: false }, ''],
])('a badge of %j shows "%s"', async (props, text) => {
  await renderWithApp(
    <View testID="corner">
      <Badge {...props} />
    </View>,
  );
  expect(screen.getByTestId('corner')).toHaveTextContent(text);
});
