import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { useOnGoBack, useStay, type GoBackHandle } from '@/components/goBack';
import { colors, font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';

export interface LeftComponentProps {
  /** Gets the handle when the screen is about to be left, and nothing when the button is pressed. */
  onPress?: (handle?: GoBackHandle) => void;
  disabled?: boolean;
  isGoBack?: boolean;
  /** On a panel only the button counts: a screen that somebody wants to leave may stay, and the panel with it. */
  isOnPanel?: boolean;
}

/** The back button; while it is there, no way of leaving the screen passes it by. */
export function LeftComponent({
  onPress,
  disabled = false,
  isGoBack = true,
  isOnPanel = false,
}: LeftComponentProps) {
  const navigation = useNavigation();
  useStay(disabled);
  useOnGoBack(disabled || isOnPanel ? undefined : onPress);

  return (
    <Button
      type="clear"
      title={i18nKeys.QK_BACK}
      icon="zt-back"
      disabled={disabled}
      onPress={() => (isGoBack ? navigation.goBack() : onPress?.())}
      theme={disabled ? disabledTheme : theme}
      containerStyle={styles.button}
      titleStyle={styles.title}
    />
  );
}

const theme = { iconColor: colors.icon.inverse };
const disabledTheme = { iconColor: colors.icon.disabled };

const styles = StyleSheet.create({
  button: { height: '100%', justifyContent: 'flex-start', minWidth: 0, paddingHorizontal: 0 },
  title: { color: colors.text.inverse, fontSize: font.size.xl },
});
