import { useIsFocused } from '@react-navigation/native';
import { useState, type PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Belt } from './Belt';

/** Between the end of the text and its next beginning. */
const GAP = 150;

/** Shows a text of one line; one that is too long for its place passes by, again and again. */
export function Marquee({ children }: PropsWithChildren) {
  const [width, setWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);
  const isTooLong = width > 0 && textWidth > width;
  // Behind another tab it would take time from what the user is doing there.
  const isSeen = useIsFocused();
  return (
    <ScrollView
      horizontal
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
    >
      <Belt distance={isTooLong && isSeen ? textWidth + GAP : 0}>
        <View onLayout={({ nativeEvent }) => setTextWidth(nativeEvent.layout.width)}>
          {children}
        </View>
        {isTooLong && (
          <View aria-hidden style={styles.next}>
            {children}
          </View>
        )}
      </Belt>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ next: { paddingLeft: GAP } });
