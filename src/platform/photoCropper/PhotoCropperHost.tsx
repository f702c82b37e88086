import { useSyncExternalStore } from 'react';
import { line } from './line';

/** Shows the square cropper. Mounted once, at the root of the app. */
export function PhotoCropperHost() {
  const open = useSyncExternalStore(line.subscribe, line.first);
  return open ? <open.Cropper key={open.id} open={open} /> : null;
}
