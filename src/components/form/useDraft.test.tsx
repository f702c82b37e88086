import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { ScreenHeader } from '@/components/ScreenHeader';
import { useLeaveScreen } from '@/core/navigation';
import { store } from '@/core/store';
import { renderHookWithApp } from '@/testing/renderWithApp';
import { useDraft } from '.';

const { alert } = window.device;

async function open() {
  let record = { name: '花子', tags: [1], from: new Date('2026-04-01') };
  const { result, rerender } = await renderHookWithApp(() =>
    useDraft({ ...record, from: new Date(record.from) }),
  );
  return {
    form: () => result.current,
    change: (members: Partial<typeof record>) => act(() => result.current.change(members)),
    async receive(newer: Partial<typeof record>) {
      record = { ...record, ...newer };
      await rerender(undefined);
    },
  };
}

test('a newer record comes in below what was changed', async () => {
  const { form, change, receive } = await open();
  await receive({ name: '華子' });
  expect(form()).toMatchObject({ isChanged: false, draft: { name: '華子' } });

  await change({ tags: [1, 2] });
  await receive({ name: '花', tags: [3] });
  expect(form()).toMatchObject({
    isChanged: true,
    changes: { tags: [1, 2] },
    draft: { name: '花', tags: [1, 2] },
  });

  await change({ tags: [3] });
  await receive({ tags: [4] });
  expect(form()).toMatchObject({ isChanged: false, draft: { name: '花', tags: [4] } });
});

test('a change remembers what it began from, until that has been saved', async () => {
  const { form, change, receive } = await open();
  await change({ name: '花子さん' });
  await receive({ name: '華子', tags: [2] });
  await change({ name: '花子さま' });
  expect(form().edit.opened).toMatchObject({ name: '花子', tags: [2] });

  await act(() => form().edit.rebase({ name: '花子さん' }));
  expect(form()).toMatchObject({
    changes: { name: '花子さま' },
    edit: { opened: { name: '花子さん' } },
  });

  await act(() => form().edit.rebase({ name: '花子さま' }));
  await receive({ name: '花' });
  await change({ name: '花さん' });
  expect(form().edit.opened.name).toBe('花');
});

test('what arrives late is added to the draft as it is by then', async () => {
  const { form } = await open();
  const { change } = form();
  const addTag = (tag: number) => change(({ tags }) => ({ tags: [...tags, tag] }));
  await act(() => {
    addTag(2);
    change({ name: '華子' });
    addTag(3);
  });
  expect(form().changes).toEqual({ tags: [1, 2, 3], name: '華子' });
});

test('what has been saved stays until the newer record comes', async () => {
  const { form, change, receive } = await open();
  await change({ name: '華子' });
  await act(() => form().edit.rebase({ name: '華子' }));
  expect(form()).toMatchObject({ isChanged: false, draft: { name: '華子' } });
  await receive({ name: '華子さん' });
  expect(form().draft.name).toBe('華子さん');
});

test('whoever goes back with changes is asked first, and only then, but not while they are saved', async () => {
  const Stack = createNativeStackNavigator();
  const container = createNavigationContainerRef<Record<string, undefined>>();
  let form: ReturnType<typeof useDraft<{ name: string }>> | undefined;
  let asks: 'always' | undefined;
  let setIsSaving: (isSaving: boolean) => void = () => {};
  let leaveScreen = () => {};
  const Form = () => {
    const [isSaving, set] = useState(false);
    setIsSaving = set;
    form = useDraft({ name: '' }, { title: '園児', asks });
    ({ leaveScreen } = useLeaveScreen());
    return <ScreenHeader disabledGoBack={isSaving} />;
  };
  await render(
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="list">{() => null}</Stack.Screen>
          <Stack.Screen name="form" component={Form} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const openForm = () => act(() => container.navigate('form'));
  const change = () => act(() => form?.change({ name: '華子' }));
  const goBack = () => act(() => container.goBack());
  const shown = () => container.getCurrentRoute()?.name;

  await openForm();
  await goBack();
  expect(shown()).toBe('list');

  await openForm();
  await change();
  await act(() => setIsSaving(true));
  await goBack();
  expect(shown()).toBe('form');
  expect(alert.current()).toBeUndefined();

  await act(() => setIsSaving(false));
  await goBack();
  expect(shown()).toBe('form');
  expect(alert.current()?.title).toBe('園児');
  await act(() => alert.press('OK'));
  expect(shown()).toBe('list');

  // Somebody presses back while the saved form is about to leave by itself.
  await openForm();
  await change();
  await act(() => leaveScreen());
  await goBack();
  expect(alert.current()).toBeUndefined();
  await waitFor(() => expect(shown()).toBe('list'));

  asks = 'always';
  await openForm();
  await goBack();
  expect(shown()).toBe('form');
});
