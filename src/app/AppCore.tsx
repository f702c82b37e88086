import { TourGuideProvider } from '@/components/TourGuide/TourGuideProvider';
import { useBizLogInit } from '@/core/bizLog';
import { useFCMPressNotification } from '@/core/push';
import { QueryClientProvider, useQueryFocusAndOnlineCheckInit } from '@/core/query';
import { StoreProvider } from '@/core/store/StoreProvider';
import { ActionSheetHost } from '@/platform/actionSheet';
import { AlertHost } from '@/platform/alert';
import { KeyboardProvider } from '@/platform/keyboardViews';
import { PhotoCropperHost } from '@/platform/photoCropper';
import { CoreUI } from './CoreUI';
import { Loading } from './Loading';

export function AppCore() {
  useBizLogInit();
  useFCMPressNotification();
  useQueryFocusAndOnlineCheckInit();

  return (
    <KeyboardProvider>
      <StoreProvider loading={<Loading />}>
        <QueryClientProvider>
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
