import { act, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { langSlice, store } from '@/core/store';
import { i18nKeys } from '@/i18n';
import { Text, type TextProps } from '.';

const show = (element: React.ReactElement) =>
  render(element, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });

test.each<[string, TextProps, string]>([
  ['a text key', { children: 'QK_BACK' }, '戻る'],
  ['plain text', { children: '山田 花子' }, '山田 花子'],
  ['the number 0 with a suffix', { children: 0, suffix: 'QK_BACK' }, '0戻る'],
  ['a space between the parts', { children: 12, prefix: '(', suffix: ')', space: ' ' }, '( 12 )'],
  ['no space for what is empty', { children: '', prefix: '(', suffix: ')', space: ' ' }, '( )'],
  ['only prefix and suffix', { prefix: 'QK_BACK', suffix: ')' }, '戻る)'],
  [
    'placeholders of a key',
    { children: 'TASK_REPLY_COUNT', replacements: { count: 3 } },
    '返信（3件）',
  ],
  [
    'no placeholders in plain text',
    { children: '{{count}}', replacements: { count: 3 } },
    '{{count}}',
  ],
  ['one line, untranslated', { children: 'QK_BACK\r\n2\n3', ignoreLineBreak: true }, 'QK_BACK 2 3'],
  ['a key on one line', { children: 'QK_BACK', ignoreLineBreak: true }, 'QK_BACK'],
])('%s', async (_, props, text) => {
  await show(<Text {...props} />);
  expect(screen.getByText(text, { normalizer: (shown) => shown })).toBeVisible();
});

test('a view stands alone, without prefix and suffix', async () => {
  await show(
    <Text prefix="(" suffix=")" testID="text">
      <View testID="view" />
    </Text>,
  );
  expect(screen.getByTestId('view')).toBeOnTheScreen();
  expect(screen.getByTestId('text')).toHaveTextContent('');
});

test('follows the language', async () => {
  await show(<Text>{i18nKeys.QK_BACK}</Text>);
  await act(() => store.dispatch(langSlice.actions.set('en-us')));
  expect(screen.getByText('Back')).toBeVisible();
  await act(() => store.dispatch(langSlice.actions.set('ja-jp')));
});
