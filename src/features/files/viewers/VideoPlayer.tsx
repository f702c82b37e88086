import { useEffect, useState } from 'react';
import {
  StatusBar,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { useOnGoBack } from '@/components/goBack';
import { Icon, type GlyphName } from '@/components/Icon';
import { isTablet } from '@/core/appInfo';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { deviceScreen } from '@/platform/screen';
import { Video } from '@/platform/video';
import { renderFailure } from './states';

/** Turns the screen by hand; afterwards phones stand upright again, and tablets follow their user. */
function useLandscape() {
  const [isLandscape, setIsLandscape] = useState(false);
  useEffect(() => {
    void deviceScreen.isLandscape().then(setIsLandscape);
    return () => {
      void (isTablet ? deviceScreen.unlockOrientation() : deviceScreen.lockPortrait());
    };
  }, []);
  function turn() {
    void (isLandscape ? deviceScreen.lockPortrait() : deviceScreen.lockLandscape());
    setIsLandscape(!isLandscape);
  }
  return { isLandscape, turn };
}

export function VideoPlayer() {
  const { url, thumb } = useRouteParams<'videoPlayer'>();
  const navigation = useNavigation();
  const frame = useSafeAreaFrame();
  const { top, right, bottom, left } = useSafeAreaInsets();
  const { isLandscape, turn } = useLandscape();
  const [isPresent, setIsPresent] = useState(true);
  // Otherwise the sound goes on while the screen moves away.
  useOnGoBack(() => setIsPresent(false));

  const size = { width: frame.width - left - right, height: frame.height - top - bottom };
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <StatusBar hidden />
      {isPresent && (
        <Video
          url={url}
          thumb={thumb}
          loading={<ActivityIndicator size={40} color="white" style={styles.loading} />}
          renderFailure={renderFailure}
          style={size}
        />
      )}
      <CornerButton
        icon="zt-back"
        label={i18nKeys.QK_BACK}
        onPress={() => navigation.goBack()}
        style={{ top, left }}
      />
      {deviceScreen.canTurn && (
        <CornerButton
          icon={isLandscape ? 'zp-shrink' : 'zp-arrowsalt'}
          label={i18nKeys.FILE_TURN_SCREEN}
          onPress={turn}
          style={{ top, right }}
        />
      )}
    </View>
  );
}

interface CornerButtonProps {
  icon: GlyphName;
  /** A text key. */
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A control that stays in sight on top of any picture. */
function CornerButton({ icon, label, onPress, style }: CornerButtonProps) {
  const translate = useTranslate();
  return (
    <TouchableOpacity
      accessibilityLabel={translate(label)}
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Icon name={icon} size={30} color="white" />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
  loading: { flex: 1 },
  button: {
    position: 'absolute',
    width: 48,
    height: 48,
    margin: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
});
