import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { chunk } from '@/common/collections';
import { asChosen } from '@/components/asChosen';
import { Pager } from '@/components/Pager';
import { colors } from '@/components/tokens';
import { MOMENT_EVERY_PAGE_MEDIA_COUNT } from '../../constants';

interface MediaSliderProps<Media> {
  medias: readonly Media[];
  pageWidth: number;
  renderItem: (page: { item: Media[]; pageIndex: number }) => ReactNode;
}

/** Photos and videos on pages that are turned by a swipe or by their dots. */
export const MediaSlider = <Media,>(props: MediaSliderProps<Media>) => (
  // Turned into another width, the slider begins anew.
  <Pages key={props.pageWidth} {...props} />
);

function Pages<Media>({ medias, pageWidth, renderItem }: MediaSliderProps<Media>) {
  const [turnedTo, setTurnedTo] = useState(0);
  const pages = chunk(medias, MOMENT_EVERY_PAGE_MEDIA_COUNT);
  const draw = (pageIndex: number) => renderItem({ item: pages[pageIndex] ?? [], pageIndex });
  if (pages.length < 2) return draw(0);

  const index = Math.min(turnedTo, pages.length - 1);
  return (
    <>
      {/* Three rows of three tiles have together the shape of one tile. */}
      <View style={[styles.pages, { width: pageWidth }]}>
        <Pager
          index={index}
          keys={pages.map((_, page) => page)}
          onIndexChange={setTurnedTo}
          renderPage={draw}
          width={pageWidth}
        />
      </View>
      <View style={styles.dots}>
        {pages.map((_, page) => (
          <Pressable
            accessibilityLabel={`${page + 1} / ${pages.length}`}
            accessibilityRole="button"
            {...asChosen(page === index)}
            hitSlop={{ top: 12, bottom: 12 }}
            key={page}
            onPress={() => setTurnedTo(page)}
            style={styles.dotArea}
          >
            <View style={[styles.dot, page !== index && styles.other]} />
          </Pressable>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  pages: { aspectRatio: 16 / 9 },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  dotArea: { padding: 10 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.ui.primary },
  other: { opacity: 0.3 },
});
