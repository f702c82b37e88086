import { lazy, Suspense, useSyncExternalStore } from 'react';
import { line } from './line';

const Cropper = lazy(() => import('./Cropper').then(({ Cropper }) => ({ default: Cropper })));

/** Shows the square cropper. Mounted once, at the root of the app. */
export function PhotoCropperHost() {
  const open = useSyncExternalStore(line.subscribe, line.first);
  return open ? (
    <Suspense>
      <Cropper key={open.id} open={open} />
    </Suspense>
  ) : null;
}
