import { waitFor } from '@testing-library/react-native';
import { answerAlert } from './alerts';
import { nursery, settle } from './nursery';
import { bodies } from './openAs';

/** Has something saved whose answer gets lost, when the look after it cannot tell either whether it has arrived. */
export async function loseAnswer(operation: string, look: string, save: () => Promise<unknown>) {
  const held = nursery.failures.next(operation, { hold: true, done: true, cut: true });
  const count = bodies(operation).length;
  await save();
  await waitFor(() => expect(bodies(operation)).toHaveLength(count + 1));
  const blind = nursery.failures.every(look, { cut: true });
  held.lift();
  await answerAlert('ネットワーク');
  blind.lift();
  await settle();
}
