import { act, fireEvent, screen } from '@testing-library/react-native';
import { SearchBar } from '@/components/SearchBar';
import { renderWithApp } from '@/testing/renderWithApp';

const { keyboard } = window.device;
const input = () => screen.getByPlaceholderText('園児名を入力して検索');

afterEach(() => keyboard.setVisible(true));

test('reports the trimmed keyword when the keyboard has gone, and nothing while it is typed', async () => {
  const onValueChange = jest.fn();
  await renderWithApp(<SearchBar onValueChange={onValueChange} />);
  await fireEvent.changeText(input(), '  はな\u3000');
  await fireEvent(input(), 'blur');
  expect(onValueChange).not.toHaveBeenCalled();
  await act(() => keyboard.hide());
  expect(onValueChange.mock.calls).toEqual([['はな']]);
});

test('with a keyboard on the desk, leaving the field reports', async () => {
  keyboard.setVisible(false);
  const onValueChange = jest.fn();
  await renderWithApp(<SearchBar value="はな" onValueChange={onValueChange} />);
  await fireEvent.changeText(input(), 'はなこ');
  expect(onValueChange).not.toHaveBeenCalled();
  await fireEvent(input(), 'blur');
  expect(onValueChange.mock.calls).toEqual([['はなこ']]);
});
