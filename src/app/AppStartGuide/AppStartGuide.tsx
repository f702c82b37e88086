import { type ComponentRef, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colors } from '@/components/tokens';
import { requestNotificationsPermission } from '@/core/appIcon';
import { isAndroid13OrAbove, isIos } from '@/core/appInfo';
import { GuideButton } from './GuideButton';
import { PageDots } from './PageDots';

const slides = [
  require('~assets/img/appIntro/page1.png'),
  require('~assets/img/appIntro/page2.png'),
  // Only these systems ask whether the app may notify.
  ...(isIos || isAndroid13OrAbove ? [require('~assets/img/appIntro/notificationAllow.png')] : []),
];

/** What the app is about, shown once on a new installation. */
export function AppStartGuide({ onDone = () => {} }: { onDone?: () => void }) {
  const { width, height } = useWindowDimensions();
  const [page, setPage] = useState(0);
  const pages = useRef<ComponentRef<typeof ScrollView>>(null);
  const isLast = page === slides.length - 1;

  const goOn = () => pages.current?.scrollTo({ x: (page + 1) * width, animated: true });
  const finish = () => void requestNotificationsPermission().then(onDone, onDone);

  return (
    <View style={styles.screen}>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {slides.map((slide, index) => (
          <Image key={index} source={slide} resizeMode="cover" style={{ width, height }} />
        ))}
      </ScrollView>
      <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.footer}>
        <PageDots count={slides.length} active={page} />
        <GuideButton isLast={isLast} onPress={isLast ? finish : goOn} />
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background.primary },
  footer: { position: 'absolute', right: 0, bottom: 0, left: 0, paddingHorizontal: 16 },
});
