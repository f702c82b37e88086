import { useAlert } from '@/components/alerts';
import { queryClient } from '@/core/query';
import { MenuGroup } from './MenuGroup';
import { MenuItem } from './MenuItem';

/** Only for builds that are meant for testing, and so in plain English. */
export function DeveloperMenu() {
  const alert = useAlert();
  const askToClear = () =>
    alert({
      title: 'Query cache',
      message: 'Remove everything that the app has cached?',
      buttons: [
        { text: 'Cancel', style: 'cancel' },
        { text: 'OK', onPress: () => queryClient.clear() },
      ],
    });
  return (
    <MenuGroup>
      <MenuItem icon="zt" name="Demo" url="demo" />
      <MenuItem icon="zt" name="Clear query cache" onPressCb={askToClear} isLast />
    </MenuGroup>
  );
}
