import { useEffect, useEffectEvent, useRef } from 'react';
import { useAlert } from '@/components/alerts';
import { i18nKeys, useTranslate } from '@/i18n';
import type { SchoolBus } from '../../../types';
import { getSelectedBuses } from './getSelectedBuses';
import type { SharingBusGeo } from './useAllBusGeo';

/** Tells of each watched bus that stops sharing, but of none that did so while nobody looked. */
export function useAlertWhenEndSharing(
  current: readonly SharingBusGeo[],
  selected: readonly SchoolBus[],
  isActive: boolean,
) {
  const alert = useAlert();
  const translate = useTranslate();
  const previous = useRef<readonly SharingBusGeo[]>([]);

  const compare = useEffectEvent(() => {
    const ended = previous.current.filter(
      ({ busId }) => !current.some((bus) => bus.busId === busId),
    );
    for (const { bus } of getSelectedBuses(selected, ended, ({ busId }) => busId)) {
      alert({ message: translate(i18nKeys.BUS_SHARING_GEO_END, { bus: bus.name }) });
    }
  });
  useEffect(() => {
    if (isActive) compare();
    previous.current = isActive ? current : [];
  }, [current, isActive]);
}
