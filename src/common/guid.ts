/** A random id in the form of a version 4 UUID. The clock is mixed in, since phones lack a strong random source. */
export function guid(): string {
  let seed = Date.now() + Math.random() * 100;
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.trunc((seed + Math.random() * 16) % 16);
    seed = Math.floor(seed / 16);
    return (place === 'x' ? digit : (digit & 3) | 8).toString(16);
  });
}
