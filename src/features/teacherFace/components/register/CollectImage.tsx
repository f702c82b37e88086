import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { DetectedFace } from '@/platform/faceCamera';
import { useMaskLayer } from '../overlay/useMaskLayer';

interface CollectImageProps {
  image: DetectedFace['image'];
  cameraRect: { width: number; height: number };
}

/** A function takes only so many values at once; divisible by three, so that the texts can be joined. */
const PIECE = 3 * 4096;

function toBase64(bytes: Uint8Array): string {
  const pieces: string[] = [];
  for (let start = 0; start < bytes.length; start += PIECE) {
    pieces.push(btoa(String.fromCharCode(...bytes.subarray(start, start + PIECE))));
  }
  return pieces.join('');
}

/** The picture that was taken, in the place of the face and as in a mirror. */
export function CollectImage({ image, cameraRect }: CollectImageProps) {
  const { topLeft, width, height } = useMaskLayer(cameraRect).innerRect;
  return (
    <Image
      aria-hidden
      contentFit="fill"
      source={{ uri: `data:image/png;base64,${toBase64(image)}` }}
      style={[styles.picture, { left: topLeft.x, top: topLeft.y, width, height }]}
    />
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', borderRadius: 10, transform: [{ scaleX: -1 }] },
});
