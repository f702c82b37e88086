import { lazyPart } from '@/components/lazyScreen';
import { HeaderIcon } from '@/components/ScreenHeader';
import { i18nKeys } from '@/i18n';

/** The header's button of the Bus screen, which does not wait for all that sharing takes. */
export const BusSharingBtn = lazyPart(
  () => import('./start/StartSharing').then((it) => it.StartSharing),
  {
    Placeholder: () => null,
    Failed: ({ onRetry }) => (
      <HeaderIcon accessibilityLabel={i18nKeys.QK_RELOAD} name="zt-synchronize" onPress={onRetry} />
    ),
  },
);
