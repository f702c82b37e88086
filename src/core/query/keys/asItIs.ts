/** A leaf whose arguments are the parts of the key. */
export const asItIs = <Values extends unknown[]>(...values: Values) => values;
