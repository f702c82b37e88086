import { Image, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';

export interface PictureProps {
  url: string;
  onPress?: () => void;
  /** What a screen reader says of a picture that can be pressed. */
  accessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

const SPINNER = 20;

function getSpinnerSize(imageStyle: PictureProps['imageStyle']) {
  const { height } = StyleSheet.flatten(imageStyle) ?? {};
  return typeof height === 'number' && height < 2 * SPINNER ? Math.floor(height / 2) : SPINNER;
}

/** A picture that is on its way for a while. Without a press of its own it lets touches through. */
export function Picture({
  url,
  onPress,
  accessibilityLabel,
  containerStyle,
  imageStyle,
}: PictureProps) {
  const [settledUrl, setSettledUrl] = useState<string>();
  const settle = () => setSettledUrl(url);
  const content = (
    <>
      <Image
        contentFit="cover"
        onError={settle}
        onLoad={settle}
        recyclingKey={url}
        source={{ uri: url }}
        style={[styles.image, imageStyle]}
      />
      {settledUrl !== url && (
        <View style={styles.spinner}>
          <ActivityIndicator size={getSpinnerSize(imageStyle)} />
        </View>
      )}
    </>
  );
  if (!onPress)
    return (
      <View pointerEvents="none" style={containerStyle}>
        {content}
      </View>
    );
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [containerStyle, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  image: { width: '100%', height: 200 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
