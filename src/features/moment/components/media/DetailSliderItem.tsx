/*
 * Draws one page of a moment's photos or videos, with tiles that open at a press. One mediaType
 * holds for the whole page and decides columns, preview, label and handler together. The page has
 * only its own part of the list, so it turns a place on the page into an index of the whole list
 * before calling the handler.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { getHumanReadableTimeFromSeconds } from '@/common/dates';
import { Icon } from '@/components/Icon';
import { keyExtractor } from '@/components/List';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { MOMENT_EVERY_PAGE_MEDIA_COUNT } from '../../constants';
import type { MomentImage, MomentVideo } from '../../types';
import { MediaPage, MediaTile } from './MediaTile';

interface DetailSliderItemProps {
  pageIndex: number;
  pageWidth: number;
  /** What stands on the page. */
  item: (MomentImage | MomentVideo)[];
  /**
   * Must fit what item holds, because the tiles are not checked one by one: with 'video' each of
   * them is drawn with a duration.
   */
  mediaType: 'image' | 'video';
  /** Both get the place in the whole list. */
  handleViewImage: (index: number) => void;
  handlePlayVideo: (index: number) => void;
}

/** A page of photos or of videos that open at a press. */
export function DetailSliderItem({
  pageIndex,
  pageWidth,
  item,
  mediaType,
  handleViewImage,
  handlePlayVideo,
}: DetailSliderItemProps) {
  const translate = useTranslate();
  const isVideo = mediaType === 'video';
  const open = isVideo ? handlePlayVideo : handleViewImage;
  // For screen readers; each tile adds its number, counted from 1.
  const name = translate(
    isVideo
      ? i18nKeys.MOMENT_SEND_MEDIA_TOTAL_COUNT_VIDEO
      : i18nKeys.MOMENT_SEND_MEDIA_TOTAL_COUNT_IMAGE,
  );
  return (
    <MediaPage pageWidth={pageWidth}>
      {item.map((media, place) => {
        // With 9 to a page, the first tile of page 2 would be 2 * 9 + 0 = 18, read out as 19; the
        // pages before must be full for this to hold. As for the preview, a video without a thumb
        // gets no source, while a photo falls back to its url.
        const index = pageIndex * MOMENT_EVERY_PAGE_MEDIA_COUNT + place;
        return (
          <MediaTile
            columns={isVideo ? 2 : 3}
            key={keyExtractor(index, media.id)}
            source={media.thumb || (isVideo ? undefined : media.url)}
          >
            <Pressable
              accessibilityLabel={`${name} ${index + 1}`}
              accessibilityRole="button"
              onPress={() => open(index)}
              style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
            >
              {isVideo && <Duration video={media} />}
            </Pressable>
          </MediaTile>
        );
      })}
    </MediaPage>
  );
}

/**
 * A video without a known duration shows the text for 0 seconds, so the badge does not vanish.
 */
const Duration = ({ video }: { video: MomentVideo }) => (
  <View style={styles.badge}>
    <Icon color={colors.icon.inverse} name="video" size={font.size.m} />
    <Text style={styles.duration}>{getHumanReadableTimeFromSeconds(video.duration ?? 0)}</Text>
  </View>
);

const styles = StyleSheet.create({
  pressed: { backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    margin: 6,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  duration: { color: colors.text.inverse, fontSize: font.size.s },
});
