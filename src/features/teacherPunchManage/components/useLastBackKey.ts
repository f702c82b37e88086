import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStableCallback } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { onBackKey } from '@/platform/backKey';

/** Takes the phone's back key where no screen lies below: the system would close the app. */
export function useLastBackKey(onPress: () => void) {
  const navigation = useNavigation();
  const press = useStableCallback(onPress);
  useFocusEffect(
    useCallback(
      () =>
        onBackKey(() => {
          if (navigation.canGoBack()) return false;
          press();
          return true;
        }),
      [navigation, press],
    ),
  );
}
