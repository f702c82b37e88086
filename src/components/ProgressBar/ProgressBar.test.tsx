import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store';
import { ProgressBar, ProgressModal } from '.';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

beforeEach(() => jest.useFakeTimers());

test.each([
  ['nothing', 0, 0, undefined, '0/0 既読'],
  ['a share too small to see', 1, 1000, '1.5%', '1/1000 既読'],
  ['a part', 12, 30, '40%', '12/30 既読'],
])('%s', async (_, value, total, width, summary) => {
  await render(<ProgressBar value={value} total={total} />, { wrapper });
  const [fill] = screen.getByRole('progressbar').children;
  expect(typeof fill === 'object' ? fill.props.style.width : undefined).toBe(width);
  expect(screen.getByText(summary)).toBeVisible();
});

test('the dialog of a transfer is hidden before the transfer is cancelled', async () => {
  const calls: string[] = [];
  await render(
    <ProgressModal
      show
      setShow={(isShown) => calls.push(`show ${isShown}`)}
      percent={40}
      onCancel={() => calls.push('cancel')}
    />,
    { wrapper },
  );
  await fireEvent.press(screen.getByRole('button', { name: 'キャンセル' }));
  expect(calls).toEqual(['show false', 'cancel']);
});
