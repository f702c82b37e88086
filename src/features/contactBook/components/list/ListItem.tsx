/*
 * Draws a kid's card for both day lists: avatar, names, leave, scheduled time, text and pictures.
 * The content is built once as body and then put in either a plain or a pressable frame, depending
 * on handlePress. The tab supplies the status element, so the card knows nothing of teacher or
 * parent states.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { KidAvatar } from '@/components/KidAvatar';
import { Text } from '@/components/Text';
import { colors, font, shadow } from '@/components/tokens';
import { getLeaveContentTextMessageKey } from '@/core/records/leave';
import type { ContactBookListRow } from '../../types';
import { ImageGrid } from '../ImageGrid';
import { ScheduledTime } from '../StatusChip';

interface ListItemProps extends Pick<
  ContactBookListRow,
  'kid' | 'leave' | 'schedulePublicTime' | 'content' | 'imageUrls'
> {
  /** Without it the card leads nowhere. */
  handlePress?: () => void;
  /**
   * Stands at the right end of the head and may be a chip or a button. A button belongs only in a
   * card without handlePress.
   */
  statusElement: ReactNode;
  children?: ReactNode;
}

/** A kid's card in a day list, with the beginning of what was written. */
export function ListItem({
  kid,
  leave,
  schedulePublicTime,
  content,
  imageUrls,
  handlePress,
  statusElement,
  children,
}: ListItemProps) {
  // Optional parts are dropped one by one: no leave, no scheduled time or empty content each leave
  // out their element, so the body's gap of 8 does not open around nothing. The reading line is
  // rendered even when the kid has no furiGana.
  const body = (
    <>
      <KidAvatar avatar={kid.avatar} gender={kid.gender} size={40} />
      <View style={styles.body}>
        <View style={styles.head}>
          <View style={styles.names}>
            <Text numberOfLines={1} style={styles.reading}>
              {kid.furiGana ?? ''}
            </Text>
            <View style={styles.nameLine}>
              <Text numberOfLines={1} style={styles.name} variant="title">
                {kid.name}
              </Text>
              {leave && (
                <Text numberOfLines={1} prefix="（" style={styles.leave} suffix="）">
                  {getLeaveContentTextMessageKey(leave.content)}
                </Text>
              )}
            </View>
          </View>
          {statusElement}
        </View>
        {schedulePublicTime !== undefined && <ScheduledTime time={schedulePublicTime} />}
        {content !== '' && <Text style={styles.content}>{content}</Text>}
        <ImageGrid urls={imageUrls} />
        {children}
      </View>
    </>
  );
  // A card that leads nowhere may hold a button, which cannot stand within another.
  if (!handlePress) return <View style={[styles.card, shadow]}>{body}</View>;
  // The pressed style comes last in the array, so its background replaces that of the card.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={handlePress}
      style={({ pressed }) => [styles.card, shadow, pressed && styles.pressed]}
    >
      {body}
    </Pressable>
  );
}

/**
 * The head's minimum height of 40 matches the avatar's size, so the names are centred beside it
 * when they take less room. The name line wraps, which lets the leave note move below a long name.
 */
const styles = StyleSheet.create({
  card: {
    // As high as its neighbour.
    flexGrow: 1,
    flexDirection: 'row',
    gap: 12,
    padding: 15,
    borderRadius: 10,
    backgroundColor: colors.background.primary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  body: { flex: 1, gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  names: { flex: 1, gap: 2 },
  reading: { color: colors.text.secondary, fontSize: font.size.xs },
  nameLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  name: { flexShrink: 1 },
  leave: { color: colors.text.third },
  content: { lineHeight: font.size.m * 1.6 },
});
