/** What takes the place of a value: given outright, or made from the value as it then is. */
export type NewValue<Value> = Value | ((current: Value) => Value);

const isUpdater = <Value>(next: NewValue<Value>): next is (current: Value) => Value =>
  typeof next === 'function';

export const getNewValue = <Value>(value: Value, next: NewValue<Value>): Value =>
  isUpdater(next) ? next(value) : next;
