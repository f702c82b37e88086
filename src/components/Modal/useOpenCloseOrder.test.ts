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

test('a window that follows another waits until that one has gone', async () => {
  const useWindows = (open: string) => ({
    menu: useOpenCloseOrder(open === 'menu'),
    sheet: useOpenCloseOrder(open === 'sheet'),
  });
  const { result, rerender } = await renderHook(useWindows, { initialProps: 'menu' });
  const shown = () => [result.current.menu.isShown, result.current.sheet.isShown];
  await act(() => result.current.menu.setHasShown(true));

  await rerender('sheet');
  expect(shown()).toEqual([false, false]);
  await act(() => result.current.menu.setHasShown(false));
  expect(shown()).toEqual([false, true]);
});
