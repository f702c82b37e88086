import type { PropsWithChildren } from 'react';
import { i18nKeys } from '@/i18n';
import { CustomTooltip } from './CustomTooltip';
import { TourGuideProvider as Engine } from './engine';

const labels = {
  previous: i18nKeys.GUIDE_PREVIOUS,
  next: i18nKeys.GUIDE_NEXT,
  skip: i18nKeys.GUIDE_SKIP,
  finish: i18nKeys.GUIDE_DONE,
};

export const TourGuideProvider = ({ children }: PropsWithChildren) => (
  <Engine
    androidStatusBarVisible
    animationDuration={200}
    labels={labels}
    tooltipComponent={CustomTooltip}
  >
    {children}
  </Engine>
);
