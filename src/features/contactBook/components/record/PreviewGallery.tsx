import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from '@/components/SafeAreaView';
import { HeaderIcon, ModalScreenHeader } from '@/components/ScreenHeader';
import { colors } from '@/components/tokens';
import { isAndroid, isTablet } from '@/core/appInfo';
import { renderFailure, renderIndicator, renderLoading } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { Gallery } from '@/platform/gallery';
import { deviceScreen } from '@/platform/screen';

export interface PreviewGalleryProps {
  /** The place of the picture that shows first. */
  initIndex: number;
  imageUrls: readonly string[];
  onClose: () => void;
  /** Offers to take out the picture in sight. */
  onRemove?: (index: number) => void;
}

/** Elsewhere a window above the others turns by itself. */
const isLocked = isAndroid && !isTablet;

export function PreviewGallery(props: PreviewGalleryProps) {
  useEffect(() => {
    if (!isLocked) return undefined;
    void deviceScreen.unlockOrientation();
    return () => void deviceScreen.lockPortrait();
  }, []);
  // With one picture less, the gallery begins anew.
  return <Pictures key={props.imageUrls.length} {...props} />;
}

function Pictures({ initIndex, imageUrls, onClose, onRemove }: PreviewGalleryProps) {
  const [index, setIndex] = useState(initIndex);
  return (
    <SafeAreaView>
      <ModalScreenHeader
        onGoBackPress={onClose}
        rightComponent={
          onRemove && (
            <HeaderIcon
              accessibilityLabel={i18nKeys.QK_DELETE}
              name="delete2"
              onPress={() => onRemove(index)}
              style={styles.remove}
            />
          )
        }
        title={i18nKeys.QK_CONTACT_BOOK}
      />
      <View style={styles.body}>
        <Gallery
          images={imageUrls.map((url) => ({ url }))}
          initialIndex={initIndex}
          loading={renderLoading()}
          onIndexChange={setIndex}
          renderFailure={renderFailure}
        />
        {renderIndicator(index + 1, imageUrls.length)}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  remove: { fontSize: 20 },
  body: { flex: 1, backgroundColor: colors.background.secondary },
});
