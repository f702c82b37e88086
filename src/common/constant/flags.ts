export const hasAllBits = (mask: number, flag: number) => (mask & flag) === flag;

/** The operations of an enumeration of single bits, any set of which travels as one number. */
export const flagOperations = <const Flag extends number>(...flags: Flag[]) => ({
  combinedToList: (mask: number) => flags.filter((flag) => hasAllBits(mask, flag)),
  combineAll: () => flags.reduce<number>((mask, flag) => mask | flag, 0),
});
