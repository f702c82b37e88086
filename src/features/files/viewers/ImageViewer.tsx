import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { colors } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { Gallery } from '@/platform/gallery';
import { renderFailure, renderIndicator, renderLoading } from './states';

export function ImageViewer() {
  const { images, initImageIndex = 0 } = useRouteParams<'imageViewer'>();
  const [index, setIndex] = useState(initImageIndex);
  return (
    <SafeAreaView>
      <ScreenHeader title={images[index]?.name ?? ''} />
      <View style={styles.body}>
        <Gallery
          images={images}
          initialIndex={initImageIndex}
          onIndexChange={setIndex}
          loading={renderLoading()}
          renderFailure={renderFailure}
        />
        {renderIndicator(index + 1, images.length)}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: colors.background.secondary },
});
