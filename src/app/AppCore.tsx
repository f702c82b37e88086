import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { TourGuideProvider } from '@/components/TourGuide/TourGuideProvider';
import { isTablet } from '@/core/appInfo';
import { useBizLogInit } from '@/core/bizLog';
import { useFCMPressNotification } from '@/core/push/presses';
import { queryClient, QueryClientProvider, useQueryFocusAndOnlineCheckInit } from '@/core/query';
import { StoreProvider } from '@/core/store/StoreProvider';
import { ActionSheetHost } from '@/platform/actionSheet';
import { AlertHost } from '@/platform/alert';
import { KeyboardProvider } from '@/platform/keyboardViews';
import { PhotoCropperHost } from '@/platform/photoCropper';
import { deviceScreen } from '@/platform/screen';
import { CoreUI } from './CoreUI';
import { Loading } from './Loading';

/** Android forgets it with each window, of which there is none after a start for a push message. */
function useUprightPhone() {
  useEffect(() => {
    if (!isTablet) void deviceScreen.lockPortrait();
  }, []);
}

export function AppCore() {
  useUprightPhone();
  useBizLogInit();
  useFCMPressNotification();
  useQueryFocusAndOnlineCheckInit();

  return (
    <KeyboardProvider>
      {/* Left to the system, its signs can be white on white. */}
      <StatusBar barStyle="dark-content" />
      <StoreProvider loading={<Loading />}>
        <QueryClientProvider client={queryClient}>
          <TourGuideProvider>
            <CoreUI />
          </TourGuideProvider>
        </QueryClientProvider>
      </StoreProvider>
      <PhotoCropperHost />
      <ActionSheetHost />
      <AlertHost />
    </KeyboardProvider>
  );
}
