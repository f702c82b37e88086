export type PickFailureCode =
  | 'cancelled'
  /** The user does not let the app use the camera or the library. */
  | 'refused'
  /** What was chosen is no picture that the device can read. */
  | 'noImageData';

/** Why a window for choosing files ended without any. */
export class PickFailure extends Error {
  readonly code: PickFailureCode;

  constructor(code: PickFailureCode) {
    super(`Nothing was chosen: ${code}`);
    this.name = 'PickFailure';
    this.code = code;
  }
}

export interface PickerControls<Item> {
  /** Answers the next pick in place of the device: with items or a failure. */
  next(answer: Item[] | PickFailureCode): void;
}

/** Lets a test choose the files. */
export function createPickerStandIn<Item>() {
  let answer: Item[] | PickFailureCode | undefined;
  const controls: PickerControls<Item> = {
    next(next) {
      answer = next;
    },
  };
  /** Nothing while the device itself is to ask. */
  function take(): Item[] | undefined {
    const taken = answer;
    answer = undefined;
    if (typeof taken === 'string') throw new PickFailure(taken);
    return taken;
  }
  return { controls, take };
}
