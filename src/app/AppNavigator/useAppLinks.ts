import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect } from 'react';
import { byLink } from '@/components/goBack';
import { openWindows } from '@/components/Modal';
import type { Routes } from '@/core/navigation';
import { getLockedStation } from '@/core/store';
import { links } from '@/platform/links';
import { getLinkAction } from './linking';

/** Follows the links that launched the app or arrive while it runs, once the navigator stands. */
export function useAppLinks(
  container: NavigationContainerRefWithCurrent<Routes>,
  isReady: boolean,
) {
  useEffect(() => {
    if (!isReady) return;
    function open(url: string | null) {
      // A pressed notification would show the parents at the door what is meant for the staff.
      if (getLockedStation()) return;
      const action = url ? getLinkAction(url) : undefined;
      if (action) openWindows.whenNone(() => container.dispatch(byLink(action)));
    }
    void links.getInitialUrl().then(open);
    return links.subscribe(open);
  }, [container, isReady]);
}
