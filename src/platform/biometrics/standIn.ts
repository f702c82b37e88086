import { offerControls } from '../controls';
import { BiometricError, type BiometricFailure, type Biometrics, type BiometryKind } from './types';

type Outcome = 'passed' | BiometricFailure;

let kind: BiometryKind | null = null;
let waiting: ((outcome: Outcome) => void) | undefined;
let early: Outcome | undefined;

export const biometrics: Biometrics = {
  getKind: async () => kind,
  async authenticate() {
    const outcome =
      early ??
      (await new Promise<Outcome>((resolve) => {
        waiting = resolve;
      }));
    early = undefined;
    waiting = undefined;
    if (outcome !== 'passed') throw new BiometricError(outcome);
  },
};

offerControls('biometrics', {
  setKind(next) {
    kind = next;
  },
  answer(outcome) {
    if (waiting) waiting(outcome);
    else early = outcome;
  },
});
