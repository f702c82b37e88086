import { CommonActions } from '@react-navigation/native';
import { useRef } from 'react';
import { getCurrentRoute } from '@/components/goBack';
import { ScreenHeader } from '@/components/ScreenHeader';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import type { FileBoxListHandle } from '../list/FileBoxList';
import { FixBoxTabView } from '../list/FixBoxTabView';
import { OrderOverlay } from '../order/OrderOverlay';
import { useHardwareGoBack } from '../useHardwareGoBack';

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
