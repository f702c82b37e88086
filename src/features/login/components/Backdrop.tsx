import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/** The picture behind the first screens; its ground colour shows until it has loaded. */
export function Backdrop({ children }: PropsWithChildren) {
  const isFocused = useIsFocused();
  return (
    <View style={styles.screen}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <Image
        aria-hidden
        resizeMode="cover"
        source={require('~assets/img/login/login_bg.png')}
        style={styles.picture}
      />
      <SafeAreaView style={styles.content}>{children}</SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#106C84', overflow: 'hidden' },
  content: { flex: 1 },
  // On a short screen the house in it would stand among the controls.
  picture: { position: 'absolute', width: '100%', height: '100%', minHeight: 820 },
});
