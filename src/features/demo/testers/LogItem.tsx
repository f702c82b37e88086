import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { isIos } from '@/core/appInfo';

const LINE_HEIGHT = 20;

/** A line of the log, which a press unfolds when it is cut off. */
export function LogItem({ content }: { content: string }) {
  const [isLong, setIsLong] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  const canExpand = isIos || isLong;
  return (
    <Pressable
      accessibilityRole={canExpand ? 'button' : undefined}
      aria-expanded={canExpand ? isExpanded : undefined}
      disabled={!canExpand}
      onPress={() => setIsExpanded(!isExpanded)}
      style={styles.row}
    >
      <View style={styles.content}>
        <Text
          allowFontScaling={false}
          ignoreLineBreak={!isExpanded}
          numberOfLines={isExpanded ? undefined : 1}
          style={styles.text}
        >
          {content}
        </Text>
        {/* The whole text, unseen: its height tells whether one line is enough. */}
        <Text
          allowFontScaling={false}
          aria-hidden
          onLayout={({ nativeEvent: { layout } }) => setIsLong(layout.height > LINE_HEIGHT * 1.5)}
          style={[styles.text, styles.measured]}
        >
          {content}
        </Text>
      </View>
      {canExpand && !isExpanded && (
        <Icon color={colors.text.secondary} name="zp-caret-down" size={16} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
  content: { flex: 1, overflow: 'hidden' },
  text: { fontSize: font.size.s, lineHeight: LINE_HEIGHT },
  measured: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
