/*
 * Draws the icon of an application's status at the top of its card, or nothing for a status that
 * SnapStatusMapper has no entry for.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { useTranslate } from '@/i18n';
import { SnapStatusMapper } from '../../../statuses';
import type { ApplySnapRow } from '../../../types';

/** The stamp of the decision, which hangs from the upper edge of the card. */
export function HeaderElement({ item }: { item: ApplySnapRow }) {
  const translate = useTranslate();
  if (!(item.snapStatus in SnapStatusMapper)) return null;
  const { iconName, stampColor, text } = SnapStatusMapper[item.snapStatus];
  return (
    <View style={styles.window}>
      <Icon
        accessibilityLabel={translate(text)}
        color={stampColor}
        name={iconName}
        size={50}
        style={styles.stamp}
      />
    </View>
  );
}

/**
 * The icon of 50 is moved up by 10 in a window of 40 that clips, so its upper 10 are cut off at
 * the edge.
 */
const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    top: 0,
    right: 50,
    width: 50,
    height: 40,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  stamp: { marginTop: -10 },
});
