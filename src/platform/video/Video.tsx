import { useEvent } from 'expo';
import { Image } from 'expo-image';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState, type ComponentProps } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { VideoProps } from './types';

/** The browser's form names a class of its own for the same player. */
type Player = ComponentProps<typeof VideoView>['player'];

/** Seconds. */
const bufferOptions = { preferredForwardBufferDuration: 30, minBufferForPlayback: 2.5 };

/** A phone turns the whole screen instead of filling it. */
const fullscreenOptions = { enable: Platform.OS === 'web' };

/** Plays a video as soon as it is there, with the system's own controls. */
export function Video({ url, thumb, loading, renderFailure, style }: VideoProps) {
  const player = useVideoPlayer(url, (created) => {
    created.bufferOptions = bufferOptions;
  });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const [hasPicture, setHasPicture] = useState(false);
  useEffect(() => player.play(), [player]);

  async function retry() {
    await player.replaceAsync(url);
    player.play();
  }

  return (
    <View style={style}>
      <VideoView
        player={player as Player}
        contentFit="contain"
        fullscreenOptions={fullscreenOptions}
        onFirstFrameRender={() => setHasPicture(true)}
        playsInline
        style={styles.fill}
      />
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        {thumb !== undefined && !hasPicture && (
          <View pointerEvents="none" style={StyleSheet.absoluteFill}>
            <Image aria-hidden source={thumb} contentFit="contain" style={styles.fill} />
          </View>
        )}
        {status === 'error' && renderFailure(() => void retry())}
        {(status === 'loading' || status === 'idle') && loading}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
