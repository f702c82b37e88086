import type { RefObject } from 'react';
import { TourGuideZone as Engine, type TourGuideZoneProps } from './engine';
import { useIntroGuideOption } from './useIntroGuideOption';

/** Without the guide option no control is part of any tour. */
export function TourGuideZone({ active = true, ...props }: TourGuideZoneProps) {
  const isWanted = useIntroGuideOption();
  return <Engine shape="rectangle" borderRadius={5} {...props} active={isWanted && active} />;
}

/** The steps of a tour in their order, each with the text key of its tooltip. */
export type TourGuideZoneList<Id extends string = string> = readonly { id: Id; i18n: string }[];
/** The text keys of the tooltips by zone; the zones bring their numbers themselves. */
export type TourGuideZoneMap = Readonly<Record<string, string>>;
export type TourGuideZoneConfig = TourGuideZoneList | TourGuideZoneMap;

interface ScrollableList {
  scrollToIndex: (params: { index: number; animated: boolean; viewPosition: number }) => unknown;
}

interface ConfiguredZoneProps extends Omit<TourGuideZoneProps, 'zone' | 'tourKey' | 'text'> {
  /** Without a `moveIntoView`, this list shows its first row before the zone is highlighted. */
  listRef?: RefObject<ScrollableList | null>;
}

const useMoveIntoView =
  ({ moveIntoView, listRef }: ConfiguredZoneProps) =>
  () =>
    moveIntoView
      ? moveIntoView()
      : listRef?.current?.scrollToIndex({ index: 0, animated: false, viewPosition: 1 });

export function buildTourGuideZoneWithConfig<Id extends string>(
  tourKey: string,
  config: TourGuideZoneList<Id>,
) {
  return function NewTourGuideZone({ id, listRef, ...props }: ConfiguredZoneProps & { id: Id }) {
    const moveIntoView = useMoveIntoView({ ...props, listRef });
    const zone = config.findIndex((entry) => entry.id === id);
    return (
      <TourGuideZone
        {...props}
        moveIntoView={moveIntoView}
        text={config[zone]?.i18n}
        tourKey={tourKey}
        zone={zone}
      />
    );
  };
}

export function buildTourGuideZoneWithMapConfig(tourKey: string, config: TourGuideZoneMap) {
  return function NewTourGuideZone({
    name,
    index,
    listRef,
    ...props
  }: ConfiguredZoneProps & { name: string; index: number }) {
    const moveIntoView = useMoveIntoView({ ...props, listRef });
    return (
      <TourGuideZone
        {...props}
        moveIntoView={moveIntoView}
        text={config[name]}
        tourKey={tourKey}
        zone={index}
      />
    );
  };
}
