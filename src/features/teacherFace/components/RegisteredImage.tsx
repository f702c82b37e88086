import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { useIsLandscape } from '@/core/hooks';

const pictures = {
  registered: require('~assets/img/faceRegister/registered.png'),
  unregistered: require('~assets/img/faceRegister/no-register.png'),
};

export function RegisteredImage({ registered }: { registered: boolean }) {
  const { shortSideLength } = useIsLandscape();
  return (
    <Image
      // The former picture would stay until the next one has come.
      key={String(registered)}
      aria-hidden
      source={registered ? pictures.registered : pictures.unregistered}
      style={[styles.picture, { width: shortSideLength * 0.6 }]}
    />
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', aspectRatio: 1, marginVertical: 20 },
});
