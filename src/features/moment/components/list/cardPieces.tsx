/*
 * Holds the pieces from which a card of the moment list is put together: receivers, read progress,
 * media with remark, and a footer with date and counts. Each piece gets the whole moment and reads
 * what it needs, so a caller can leave one out without touching the others. The tiles show just
 * the beginning of the media, while the footer gives the full numbers.
 */
import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Icon } from '@/components/Icon';
import { keyExtractor } from '@/components/List';
import { ProgressBar } from '@/components/ProgressBar';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { getMomentReceiverBrief } from '../../moments';
import type { MomentRecord } from '../../types';
import { MediaTile } from '../media/MediaTile';

interface PieceProps {
  moment: MomentRecord;
}

export function HeaderElement({ moment }: PieceProps) {
  const translate = useTranslate();
  return (
    <View style={styles.header}>
      <Text numberOfLines={1} style={styles.brief} variant="title">
        {getMomentReceiverBrief(moment, translate)}
      </Text>
      <Icon color={colors.icon.secondary} name="zt-details" size={font.size.l} />
    </View>
  );
}

/**
 * Hands over the raw counters, such as 12 of 30; no ratio is worked out here.
 */
export const ReadProgress = ({ moment }: PieceProps) => (
  <ProgressBar
    barHeight={8}
    containerStyle={styles.progress}
    total={moment.receiverTotalCount}
    value={moment.receiverReadCount}
  />
);

/** As many as fit beside each other. */
const SHOWN = 3;

export function MomentContent({ moment: { images, videos, remark } }: PieceProps) {
  // No images means videos, so a moment with both shows its images, and one with neither gets an
  // empty row.
  const isVideo = images.length === 0;
  // Of seven images the first three become tiles. An image without a thumb falls back to its url,
  // but a video then gets no source, since its url does not lead to a picture.
  const media = isVideo ? videos : images;
  return (
    <>
      <View style={styles.media}>
        {media.slice(0, SHOWN).map(({ id, url, thumb }, index) => (
          <MediaTile key={keyExtractor(index, id)} source={thumb || (isVideo ? undefined : url)}>
            {isVideo && (
              <Icon
                color={colors.icon.inverse}
                name="video-play"
                size={font.size.xxl}
                style={styles.play}
              />
            )}
          </MediaTile>
        ))}
      </View>
      {remark !== '' && (
        <Text ignoreLineBreak numberOfLines={1} style={styles.remark}>
          {remark}
        </Text>
      )}
    </>
  );
}

/**
 * Keyed by the field names of a moment, so one kind picks both the list to count and the wording
 * around the number.
 */
const texts = {
  images: {
    prefix: i18nKeys.MOMENT_SEND_MEDIA_TOTAL_COUNT_IMAGE,
    suffix: i18nKeys.MOMENT_SEND_MEDIA_TOTAL_COUNT_IMAGE_UNIT,
  },
  videos: {
    prefix: i18nKeys.MOMENT_SEND_MEDIA_TOTAL_COUNT_VIDEO,
    suffix: i18nKeys.MOMENT_SEND_MEDIA_TOTAL_COUNT_VIDEO_UNIT,
  },
};

/**
 * The date appears only on a moment that is not a draft and has a sendAt. Otherwise an empty text
 * holds its place; without it a single count would slide to the left edge under space-between. A
 * count of zero is left out, so 4 images and no videos give one count.
 */
export const FooterContent = ({ moment }: PieceProps) => (
  <View style={styles.footer}>
    <Text variant="note">
      {!moment.isDraft && moment.sendAt ? dateFormat(moment.sendAt, 'yyyy/MM/dd HH:mm') : ''}
    </Text>
    {(['images', 'videos'] as const).map(
      (kind) =>
        moment[kind].length > 0 && (
          <Text key={kind} {...texts[kind]} variant="note">
            {moment[kind].length}
          </Text>
        ),
    )}
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  brief: { flex: 1 },
  progress: { marginTop: 8 },
  media: { flexDirection: 'row', marginTop: 4 },
  play: { position: 'absolute', top: 4, right: 4 },
  remark: { marginTop: 8, color: colors.text.secondary },
  footer: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    marginTop: 8,
  },
});
