import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery as ZoomGallery, type GalleryRefType } from 'react-native-zoom-toolkit';
import { Picture } from './Picture';
import type { GalleryProps } from './types';
import { useArrowKeys } from './useArrowKeys';

type Image = GalleryProps['images'][number];

const GAP = 16;
/** How near a double tap brings a picture, too. */
const MAX_SCALE = 4;

/** Pictures side by side: a swipe turns them, two fingers or a double tap bring them near. */
export function Gallery({
  images,
  initialIndex,
  onIndexChange,
  loading,
  renderFailure,
}: GalleryProps) {
  const gallery = useRef<GalleryRefType>(null);
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const [current, setCurrent] = useState(initialIndex);
  const [failed, setFailed] = useState<readonly number[]>([]);

  useArrowKeys((step) => gallery.current?.setIndex(current + step));

  const renderItem = ({ url, name }: Image, index: number) =>
    failed.includes(index) ? (
      <View style={room} />
    ) : (
      <Picture
        url={url}
        name={name}
        room={room}
        loading={loading}
        onError={() => setFailed((others) => [...others, index])}
      />
    );

  return (
    <GestureHandlerRootView
      style={styles.room}
      onLayout={({ nativeEvent: { layout } }) =>
        setRoom({ width: layout.width, height: layout.height })
      }
    >
      {room.width > 0 && images.length > 0 && (
        <ZoomGallery
          ref={gallery}
          data={[...images]}
          gap={GAP}
          initialIndex={initialIndex}
          maxScale={MAX_SCALE}
          onIndexChange={(index) => {
            setCurrent(index);
            onIndexChange(index);
          }}
          renderItem={renderItem}
        />
      )}
      {failed.includes(current) && (
        // Above the gallery, which takes every touch to itself.
        <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
          {renderFailure(() => setFailed((others) => others.filter((index) => index !== current)))}
        </View>
      )}
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 } });
