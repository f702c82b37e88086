import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { langSlice, store } from '@/core/store';
import { AppLang } from './appLang';
import { i18nKeys } from './i18nKeys';
import { useTranslate } from './useTranslate';

const StoreProvider = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

test('the function stays the same until the language changes', async () => {
  const { result, rerender } = await renderHook(useTranslate, { wrapper: StoreProvider });
  const japanese = result.current;

  await rerender(undefined);
  expect(result.current).toBe(japanese);

  await act(() => store.dispatch(langSlice.actions.set(AppLang.EN)));
  expect(result.current).not.toBe(japanese);
  expect(result.current(i18nKeys.QK_BACK)).toBe('Back');
  expect(japanese(i18nKeys.QK_BACK)).toBe('戻る');
});
