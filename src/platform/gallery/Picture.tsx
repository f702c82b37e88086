import { Image } from 'expo-image';
import { useState, type ReactElement } from 'react';
import { View } from 'react-native';
import { fitContainer } from 'react-native-zoom-toolkit';

interface Size {
  width: number;
  height: number;
}

interface PictureProps {
  url: string;
  name?: string;
  /** The room that the picture fits into. */
  room: Size;
  loading: ReactElement;
  onError: () => void;
}

/** As large as the picture itself, since its edges are where moving a zoomed one ends. */
export function Picture({ url, name, room, loading, onError }: PictureProps) {
  const [ratio, setRatio] = useState<number>();
  const size = ratio ? fitContainer(ratio, room) : room;
  return (
    <View style={size}>
      <Image
        accessibilityLabel={name}
        contentFit="contain"
        onError={onError}
        onLoad={({ source: { width, height } }) => setRatio(width / height)}
        source={url}
        style={size}
      />
      {ratio === undefined && <View style={[size, { position: 'absolute' }]}>{loading}</View>}
    </View>
  );
}
