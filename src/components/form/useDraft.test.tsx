import { act } from '@testing-library/react-native';
import { useNavigation } from '@/core/navigation';
import { renderHookWithApp } from '@/testing/renderWithApp';
import { useDraft } from '.';

const { alert } = window.device;

async function open() {
  let record = { name: '花子', tags: [1], from: new Date('2026-04-01') };
  const { result, rerender } = await renderHookWithApp(() => ({
    ...useDraft({ ...record, from: new Date(record.from) }, { title: '園児' }),
    navigation: useNavigation(),
  }));
  return {
    form: () => result.current,
    change: (members: Partial<typeof record>) => act(() => result.current.change(members)),
    async receive(newer: Partial<typeof record>) {
      record = { ...record, ...newer };
      await rerender(undefined);
    },
  };
}

test('a newer record comes in only while nothing has changed', async () => {
  const { form, change, receive } = await open();
  await receive({ name: '華子' });
  expect(form()).toMatchObject({ isChanged: false, draft: { name: '華子' } });

  await change({ tags: [1, 2] });
  await receive({ name: '花' });
  expect(form()).toMatchObject({ isChanged: true, draft: { name: '華子', tags: [1, 2] } });

  await change({ tags: [1] });
  expect(form()).toMatchObject({ isChanged: false, draft: { name: '花' } });
});

test('what has been saved stays until the newer record comes', async () => {
  const { form, change, receive } = await open();
  await change({ name: '華子' });
  await act(() => form().settle());
  expect(form()).toMatchObject({ isChanged: false, draft: { name: '華子' } });
  await receive({ name: '華子さん' });
  expect(form().draft.name).toBe('華子さん');
});
