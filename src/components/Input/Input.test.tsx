import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithApp } from '@/testing/renderWithApp';
import { Input, type InputProps } from '.';

function Field(props: InputProps) {
  const [value, setValue] = useState('');
  return <Input accessibilityLabel="field" value={value} onChangeText={setValue} {...props} />;
}
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('field'), text);

test('the check of the newest text wins, whichever ends last', async () => {
  const answers = new Map<string, (isFree: boolean) => void>();
  const validator = (text: string) =>
    new Promise<boolean>((resolve) => {
      answers.set(text, resolve);
    });
  const validators = [{ type: 'custom', validator, msg: 'taken' }] as const;
  await renderWithApp(<Field validators={validators} />);

  await type('hana');
  await type('hanako');
  await act(async () => answers.get('hanako')?.(true));
  await act(async () => answers.get('hana')?.(false));
  expect(screen.queryByText('taken')).toBeNull();

  await type('taro');
  await act(async () => answers.get('taro')?.(false));
  expect(screen.getByText('taken')).toBeVisible();
});

test('the message waits for the first key, the report does not', async () => {
  const onValidChanged = jest.fn();
  const validators = [{ type: 'required', msg: 'needed' }] as const;
  await renderWithApp(
    <Field name="email" validators={validators} onValidChanged={onValidChanged} />,
  );
  expect(onValidChanged.mock.calls).toEqual([
    [true, 'email'],
    [false, 'email'],
  ]);
  expect(screen.queryByTestId('errMsg')).toBeNull();

  await type('a');
  await type('');
  expect(screen.getByTestId('errMsg')).toHaveTextContent('needed');
  expect(onValidChanged.mock.calls.slice(2)).toEqual([
    [true, 'email'],
    [false, 'email'],
  ]);
});

test('a check that breaks leaves the last result', async () => {
  const validator = async (text: string) => {
    if (text === 'offline') throw new Error('no connection');
    return false;
  };
  const validators = [{ type: 'custom', validator, msg: 'taken' }] as const;
  await renderWithApp(<Field validators={validators} />);
  await type('hana');
  await type('offline');
  expect(screen.getByText('taken')).toBeVisible();
});

test('the eye shows a secret and hides it again', async () => {
  await renderWithApp(<Field secureTextEntry />);
  const isHidden = () => screen.getByLabelText('field').props['secureTextEntry'];
  expect(isHidden()).toBe(true);
  await fireEvent.press(screen.getByRole('button', { name: 'パスワードを表示' }));
  expect(isHidden()).toBe(false);
  await fireEvent.press(screen.getByRole('button', { name: 'パスワードを隠す' }));
  expect(isHidden()).toBe(true);
});
