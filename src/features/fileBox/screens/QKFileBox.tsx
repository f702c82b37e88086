import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getCurrentRoute } from '@/components/goBack';
import { ScreenHeader } from '@/components/ScreenHeader';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { onBackKey } from '@/platform/backKey';
import type { FileBoxListHandle } from '../list/FileBoxList';
import { FixBoxTabView } from '../list/FixBoxTabView';
import { OrderOverlay } from '../list/OrderOverlay';

export function QKFileBox() {
  const navigation = useNavigation();
  const list = useRef<FileBoxListHandle>(null);

  useHardwareGoBack(() => {
    const isOnTop = getCurrentRoute(navigation)?.name === 'qKFileBox';
    if (isOnTop && list.current?.gotoParentDirectory()) return;
    // As an action of the navigation, so that the screen on top can refuse to close.
    navigation.dispatch(CommonActions.goBack());
  });

  return (
    <FixBoxTabView
      fileBoxListRef={list}
      HeaderComponent={
        <ScreenHeader rightComponent={<OrderOverlay />} title={i18nKeys.QK_FILE_BOX} />
      }
      isSelector={false}
    />
  );
}

/** Takes every press of the back key as long as the screen is open, also below other screens. */
function useHardwareGoBack(callback: () => void) {
  const press = useEffectEvent(callback);
  useEffect(
    () =>
      onBackKey(() => {
        press();
        return true;
      }),
    [],
  );
}
