import { useRef, useState } from 'react';
import { TeacherPunchMethod } from '@/common/constant';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { useAlert } from '@/components/alerts';
import { colors } from '@/components/tokens';
import { isMaintenanceTold } from '@/core/http';
import { useLeaveScreen } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { useCheckQrCode } from '../../mutations';
import { useIsCurrentTabActive } from '../activeTab';
import { PunchPanel } from '../PunchPanel';
import { describeRefusal, extractQrIdFromUrl } from './punchCode';
import { QrCodeScanner } from './QrCodeScanner';

/** A code that was scanned serves so long. */
const VALIDITY = 5 * 60_000;

/** Reads the station's code, and then offers the punches for a while. */
export function ScanPunch() {
  const alert = useAlert();
  const translate = useTranslate();
  const { leaveScreen } = useLeaveScreen();
  const isCurrent = useIsCurrentTabActive('scanPunch');
  const [isScanning, setIsScanning] = useState(true);
  const [checkTime, setCheckTime] = useState<number>();
  // The camera tells a code many times before the next drawing.
  const isProcessing = useRef(false);

  function scanAgain() {
    isProcessing.current = false;
    setCheckTime(undefined);
    setIsScanning(true);
  }
  const refuse = (message: string, title: string = i18nKeys.QK_TEACHER_PUNCH) =>
    alert({ title, message, buttons: [{ text: i18nKeys.QK_OK, onPress: scanAgain }] });

  const { mutate: check, isLoading } = useCheckQrCode({
    onSuccess(result) {
      if (result.data?.isValid) setCheckTime(Date.now());
      else refuse(describeRefusal(result, translate));
    },
    onError(error) {
      // Its own dialog has told it, and nothing can be punched meanwhile.
      if (isMaintenanceTold(error)) leaveScreen();
    },
    onFailureRead: leaveScreen,
  });
  function handleCode(text: string) {
    if (isProcessing.current) return;
    isProcessing.current = true;
    setIsScanning(false);
    const id = extractQrIdFromUrl(text);
    if (id) check(id);
    else refuse(i18nKeys.TEACHER_PUNCHED_QR_CODE_IS_INVALID_TYPE);
  }
  function isStillValid() {
    if (checkTime === undefined || Date.now() - checkTime <= VALIDITY) return true;
    refuse(i18nKeys.TEACHER_PUNCH_EXPIRED_AFTER_SCAN_QRCODE, i18nKeys.QK_PUNCH);
    return false;
  }

  if (checkTime !== undefined) {
    return <PunchPanel onBeforePunch={isStillValid} punchType={TeacherPunchMethod.Qrcode} />;
  }
  return (
    <QrCodeScanner isActive={isScanning && isCurrent} onCodeScanned={handleCode}>
      {isLoading && <ActivityIndicator color={colors.ui.inverse} size="large" />}
    </QrCodeScanner>
  );
}
