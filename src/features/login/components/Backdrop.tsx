import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/** The picture behind the first screens; its ground colour shows until it has loaded. */
export const Backdrop = ({ children }: PropsWithChildren) => (
  <View style={styles.screen}>
    <Image
      aria-hidden
      resizeMode="cover"
      source={require('~assets/img/login/login_bg.png')}
      style={styles.picture}
    />
    <SafeAreaView style={styles.content}>{children}</SafeAreaView>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#106C84', overflow: 'hidden' },
  content: { flex: 1 },
  // On a short screen the house in it would stand among the controls.
  picture: { position: 'absolute', width: '100%', height: '100%', minHeight: 820 },
});
