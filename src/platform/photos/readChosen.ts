import type { ChosenPhotos, DevicePhoto } from './types';

/** Reads what was chosen, up to the limit. One photo that cannot be read takes no other along. */
export async function readChosen<Source>(
  chosen: readonly Source[],
  limit: number,
  read: (source: Source) => Promise<DevicePhoto>,
): Promise<ChosenPhotos> {
  const results = await Promise.allSettled(chosen.slice(0, limit).map(read));
  const photos = results.flatMap((it) => (it.status === 'fulfilled' ? it.value : []));
  const failure = results.find((it) => it.status === 'rejected');
  if (photos.length === 0 && failure) throw failure.reason;
  return { photos, hasSurplus: chosen.length > limit, hasUnreadable: failure !== undefined };
}
