import { createQueue } from './queue';

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

test('operations run in the order of the calls, whatever they take and whether they fail', async () => {
  const inOrder = createQueue();
  const log: string[] = [];
  const operation = (name: string, ms: number) => async () => {
    await wait(ms);
    log.push(name);
    return name;
  };

  const slow = inOrder(operation('slow', 20));
  const failing = inOrder(async () => {
    throw new Error('refused');
  });
  const quick = inOrder(operation('quick', 0));

  await expect(failing).rejects.toThrow('refused');
  expect(await Promise.all([quick, slow])).toEqual(['quick', 'slow']);
  expect(log).toEqual(['slow', 'quick']);
});
