import { Image, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';

interface ImageLoadableProps {
  url: string;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

/** A picture as a whole in its box, with a spinner until it is there or has failed. */
export function ImageLoadable({ url, containerStyle, imageStyle }: ImageLoadableProps) {
  const [settledUrl, setSettledUrl] = useState<string>();
  return (
    <View style={[styles.box, containerStyle]}>
      <Image
        aria-hidden
        contentFit="scale-down"
        onLoadEnd={() => setSettledUrl(url)}
        recyclingKey={url}
        source={url}
        style={[styles.picture, imageStyle]}
      />
      {settledUrl !== url && <ActivityIndicator size="small" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: '100%' },
  picture: { width: '100%', height: '100%' },
});
