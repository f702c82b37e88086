import { useState } from 'react';

const load = () => import('@/features/album');
type Selectors = Awaited<ReturnType<typeof load>>;
export type AlbumSource = 'selectQKCloudPhoto' | 'selectQKCloudVideo';

/** The pages of the school album, whose code is fetched when one of them is first opened. */
export function useAlbumSelectors() {
  const [selectors, setSelectors] = useState<Selectors>();
  const [opened, setOpened] = useState<AlbumSource>();

  async function open(source: AlbumSource) {
    setSelectors(await load());
    setOpened(source);
  }
  return {
    selectors,
    open,
    /** How a page is told whether it shows. */
    visibilityOf: (source: AlbumSource) => ({
      isVisible: opened === source,
      setIsVisible: (isVisible: boolean) => setOpened(isVisible ? source : undefined),
    }),
  };
}
