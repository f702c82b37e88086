import { useEffect, useState } from 'react';

const STAY_MS = 3000;

/** True for a while after a mouse wheel has tried to scroll an area beyond its start. */
export function useSummoned(area: HTMLElement | null): boolean {
  const [isSummoned, setIsSummoned] = useState(false);

  useEffect(() => {
    if (!area) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const onWheel = ({ deltaY }: WheelEvent) => {
      clearTimeout(timer);
      const isBeyond = deltaY < 0 && (area.lastElementChild?.scrollTop ?? 0) <= 0;
      setIsSummoned(isBeyond);
      if (isBeyond) timer = setTimeout(() => setIsSummoned(false), STAY_MS);
    };
    area.addEventListener('wheel', onWheel, { passive: true });
    return () => {
      clearTimeout(timer);
      area.removeEventListener('wheel', onWheel);
    };
  }, [area]);

  return isSummoned;
}
