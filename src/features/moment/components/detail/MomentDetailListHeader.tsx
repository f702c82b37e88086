/*
 * Renders the top of a moment's detail: a paged media slider, the remark when it is not an empty
 * string, and a date. The panel's width comes from outside and loses the horizontal padding on
 * both sides before it reaches the slider, so a page is as wide as the space within the panel. A
 * press on a tile comes back as an index and opens the image viewer or the video player. Folding
 * the remark is local state that touches nothing else.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { MOMENT_DETAIL_PANEL_PADDING_HORIZONTAL } from '../../constants';
import type { MomentRecord } from '../../types';
import { DetailSliderItem } from '../media/DetailSliderItem';
import { MediaSlider } from '../media/MediaSlider';

interface MomentProps {
  moment: MomentRecord;
}

interface MomentDetailListHeaderProps extends MomentProps {
  /** Of the panel around it. */
  width: number;
}

/** What the families see of the moment. */
export function MomentDetailListHeader({ moment, width }: MomentDetailListHeaderProps) {
  const { isDraft, createAt, sendAt, remark } = moment;
  // A draft shows when it was created, any other moment when it was sent. Without a date the text
  // below stays empty and dateFormat is not called.
  const date = isDraft ? createAt : sendAt;
  return (
    <>
      <Media moment={moment} pageWidth={width - 2 * MOMENT_DETAIL_PANEL_PADDING_HORIZONTAL} />
      {remark !== '' && <Remark moment={moment} />}
      <Text style={styles.date}>{date ? dateFormat(date, 'yyyy/MM/dd HH:mm') : ''}</Text>
    </>
  );
}

interface MediaProps extends MomentProps {
  /**
   * The panel's width less its padding on both sides: with a padding of 12, a width of 390 would
   * leave 366.
   */
  pageWidth: number;
}

function Media({ moment: { images, videos }, pageWidth }: MediaProps) {
  const navigation = useNavigation();
  // Images win: a moment with at least one shows no videos here, and one with neither hands the
  // slider an empty list. The same flag sets the media type of the tiles, so list and type cannot
  // disagree.
  const hasImages = images.length > 0;

  function playVideo(index: number) {
    // The index counts through the whole list, not through the page; one outside the list gives
    // undefined, and then nothing opens.
    const video = videos[index];
    if (!video) return;
    navigation.navigate('videoPlayer', { url: video.url, thumb: video.thumb ?? undefined });
  }
  return (
    <MediaSlider
      medias={hasImages ? images : videos}
      pageWidth={pageWidth}
      renderItem={(page) => (
        <DetailSliderItem
          {...page}
          handlePlayVideo={playVideo}
          handleViewImage={(initImageIndex) =>
            navigation.navigate('imageViewer', { images, initImageIndex })
          }
          mediaType={hasImages ? 'image' : 'video'}
          pageWidth={pageWidth}
        />
      )}
    />
  );
}

/** Above a long list of kids it can be folded away. */
function Remark({ moment: { remark, isDraft } }: MomentProps) {
  // Starts unfolded. A draft gets no button to change this, so its remark stays in view.
  const [isFolded, setIsFolded] = useState(false);
  // Used by both branches: bare in a draft, inside the fold button otherwise.
  const label = <Text style={styles.label}>{i18nKeys.QK_CONTENT}</Text>;
  return (
    <View style={styles.remark}>
      {isDraft ? (
        label
      ) : (
        <Pressable
          accessibilityRole="button"
          aria-expanded={!isFolded}
          hitSlop={12}
          onPress={() => setIsFolded(!isFolded)}
          style={styles.fold}
        >
          {label}
          <Icon
            color={colors.icon.primary}
            name={isFolded ? 'zt-open' : 'zt-close'}
            size={font.size.l}
          />
        </Pressable>
      )}
      {!isFolded && (
        <Text selectable style={styles.text}>
          {remark}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  remark: { gap: 6 },
  fold: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 28,
  },
  label: { color: colors.text.secondary },
  text: { fontSize: font.size.l, lineHeight: font.size.l * 1.6 },
  date: {
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
    color: colors.text.third,
    fontSize: font.size.s,
    textAlign: 'right',
  },
});
