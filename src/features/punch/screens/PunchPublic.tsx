import { useEffect, useRef, useState } from 'react';
import { PunchWay } from '@/common/constant';
import { SafeAreaView } from '@/components/SafeAreaView';
import { RightComponent, ScreenHeader } from '@/components/ScreenHeader';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { deviceScreen } from '@/platform/screen';
import { PunchManual } from '../components/kiosk/PunchManual';
import { PunchQRCode } from '../components/kiosk/PunchQRCode';
import { PunchSetting, type PunchSettingHandle } from '../components/kiosk/PunchSetting';
import { PunchQrCodeProvider } from '../components/kiosk/qrCode';
import { PunchBackground } from '../components/PunchBackground';
import { usePunchOption } from '../queries';

/** What names the kiosk among those that keep the screen on. */
const TAG = 'punchPublic';

/** The tablet at the nursery's door. */
export function PunchPublic() {
  const { punchMethod } = useRouteParams<'punchPublic'>();
  const [mode, setMode] = useState<PunchWay>(punchMethod);
  const { data: option } = usePunchOption();
  const setting = useRef<PunchSettingHandle>(null);
  const isManual = mode === PunchWay.Manual;

  useEffect(() => {
    void deviceScreen.keepAwake(TAG);
    return () => void deviceScreen.letSleep(TAG);
  }, []);

  return (
    <PunchQrCodeProvider>
      <SafeAreaView>
        <ScreenHeader
          onGoBackPress={(handle) => handle && setting.current?.handleGoBackPress(handle)}
          rightComponent={
            option?.punchWay === PunchWay.All && (
              <RightComponent
                icon={isManual ? 'zt-QRCode' : 'zt-manual-punch-in'}
                iconProps={{ size: 28 }}
                onPress={() => setMode(isManual ? PunchWay.QrCode : PunchWay.Manual)}
                title={isManual ? i18nKeys.PUNCH_QRCODE : i18nKeys.PUNCH_MANUAL}
              />
            )
          }
          sideWidth={120}
          title={i18nKeys.QK_PUNCH}
        />
        <PunchBackground>
          {isManual ? <PunchManual punchOption={option} /> : <PunchQRCode />}
          <PunchSetting ref={setting} />
        </PunchBackground>
      </SafeAreaView>
    </PunchQrCodeProvider>
  );
}
