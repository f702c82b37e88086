import { nursery } from '@/testing/nursery';

export const own = () => nursery.data.tasks.filter(({ institutionId }) => institutionId === 301);

export function taskWith(text: string) {
  const task = own().find(({ Content }) => Content.includes(text));
  if (!task) throw new Error(`There is no task "${text}".`);
  return task;
}
