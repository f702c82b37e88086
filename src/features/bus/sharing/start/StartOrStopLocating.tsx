import { type ButtonProps } from '@/components/Button';
import { RightComponent } from '@/components/ScreenHeader';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { useLocationBusId } from '../useLocationBusId';

interface StartOrStopLocatingProps {
  title?: string;
  isDisabled?: boolean;
  onPress: () => void;
  iconName?: ButtonProps['icon'];
  loading?: boolean;
}

/** The header's button with which the sharing of a bus begins or ends. */
export function StartOrStopLocating({
  title,
  isDisabled = false,
  onPress,
  iconName,
  loading,
}: StartOrStopLocatingProps) {
  const isShared = useLocationBusId() !== undefined;
  const ownTitle = isShared ? i18nKeys.BUS_STOP_LOCATING_TEXT : i18nKeys.BUS_START_LOCATING_TEXT;
  return (
    <RightComponent
      disabled={isDisabled}
      icon={iconName}
      iconProps={{ color: colors.icon.inverse, size: font.size.l }}
      loading={loading}
      onPress={onPress}
      title={title ?? ownTitle}
      titleStyle={{ fontSize: font.size.l }}
    />
  );
}
