import { act, renderHook } from '@testing-library/react-native';
import { useOpenCloseOrder } from './useOpenCloseOrder';

test('a window closes after it has come up, and opens after the last one has gone', async () => {
  const { result, rerender } = await renderHook(useOpenCloseOrder, { initialProps: false });
  const report = (hasShown: boolean) => act(() => result.current.setHasShown(hasShown));

  await rerender(true);
  await rerender(false);
  expect(result.current.isShown).toBe(true);
  await report(true);
  expect(result.current.isShown).toBe(false);

  await rerender(true);
  expect(result.current.isShown).toBe(false);
  await report(false);
  expect(result.current.isShown).toBe(true);
});
