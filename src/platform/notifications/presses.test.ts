import { notifications } from '.';

const press = async (title: string) => {
  await notifications.show({ title });
  window.device.notifications.press(title);
};

test('each press is handled once, also while no screen runs', async () => {
  const log: string[] = [];
  notifications.setBackgroundPressHandler(async ({ title }) => {
    log.push(`background ${title}`);
  });

  await press('欠席連絡');
  const stop = notifications.onPress(({ title }) => log.push(`screen ${title}`));
  await press('タスク');
  stop();
  await press('チャット');

  expect(log).toEqual(['background 欠席連絡', 'screen タスク', 'background チャット']);
  expect(await notifications.getDisplayed()).toEqual([]);
});
