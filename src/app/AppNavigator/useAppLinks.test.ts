import { openWindows } from '@/components/Modal';
import { punchSettingSlice, store, teacherPunchSettingSlice } from '@/core/store';
import { renderHookWithApp } from '@/testing/nursery';
import { useAppLinks } from './useAppLinks';

test('a device that is locked to a station follows no link', async () => {
  const container = { dispatch: jest.fn() };
  await renderHookWithApp(() => useAppLinks(container as never, true));
  const { links } = window.device;
  for (const { actions } of [punchSettingSlice, teacherPunchSettingSlice]) {
    store.dispatch(actions.set({ lock: true }));
    links.arrive('rezuvevozer://comment');
    expect(container.dispatch).not.toHaveBeenCalled();
    store.dispatch(actions.set({ lock: false }));
  }
  links.arrive('rezuvevozer://comment');
  expect(container.dispatch).toHaveBeenCalledTimes(1);
});

test('a link waits until the windows above the screens are closed', async () => {
  const container = { dispatch: jest.fn() };
  await renderHookWithApp(() => useAppLinks(container as never, true));
  const closeAll = [openWindows.add(), openWindows.add()];
  window.device.links.arrive('rezuvevozer://comment');
  closeAll[0]?.();
  expect(container.dispatch).not.toHaveBeenCalled();
  closeAll[1]?.();
  expect(container.dispatch).toHaveBeenCalledTimes(1);
});
