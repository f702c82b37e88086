import * as features from '../features/index.ts';
import type { Size } from './classes.ts';
import { createRandom } from './random.ts';
import { createShared, type Start } from './shared.ts';

type Features = typeof features;
type RecordsOf<Feature> = Feature extends { records: infer Records } ? Records : never;
type Merged<Union> = (Union extends unknown ? (each: Union) => void : never) extends (
  all: infer All,
) => void
  ? All
  : never;
type Makers = Merged<{ [Name in keyof Features]: RecordsOf<Features[Name]> }[keyof Features]>;
type FeatureRecords = {
  [List in keyof Makers]: Makers[List] extends (start: Start) => infer Records ? Records : never;
};

export type NurseryData = ReturnType<typeof createShared> & FeatureRecords;

/** A member that is made when it is first read, in whatever object it then stands. */
function lazily(name: string, make: () => unknown): PropertyDescriptor & ThisType<object> {
  function settle(target: object, value: unknown) {
    Object.defineProperty(target, name, { value, writable: true, enumerable: true });
    return value;
  }
  return {
    configurable: true,
    enumerable: true,
    get() {
      return settle(this, make());
    },
    set(value) {
      settle(this, value);
    },
  };
}

/** The nursery on the given day: invented, and the same at every start. */
export function createData(today: Date, size: Size = 'usual') {
  const data = createShared(today, size);
  // Makers see records that nobody has changed: it does not matter when a list is first read.
  const untouched = createShared(today, size);
  for (const feature of Object.values(features)) {
    const makers: Record<string, (start: Start) => unknown> =
      'records' in feature ? feature.records : {};
    for (const [name, make] of Object.entries(makers)) {
      const start = { ...untouched, today, random: createRandom(name) };
      Object.defineProperty(
        data,
        name,
        lazily(name, () => make(start)),
      );
    }
  }
  return data as NurseryData;
}
