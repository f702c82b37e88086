import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { NoticeTemplate } from '../types';
import { LabelBar } from './LabelBar';

const Left = ({ selected }: { selected: boolean }) => (
  <Icon
    color={colors.ui.primary}
    name={selected ? 'zp-radio-button-on' : 'zp-radio-button-off'}
    size={32}
  />
);

const SHOWN_LINES = 3;
const LINE_HEIGHT = Math.round(font.size.m * 1.6);

interface TitleProps extends Pick<
  NoticeTemplate,
  'title' | 'textContent' | 'importance' | 'labelIds'
> {
  isOpen: boolean;
  onMeasured: (isLong: boolean) => void;
}

/** The template as it reads. */
function Title({ title, textContent, importance, labelIds, isOpen, onMeasured }: TitleProps) {
  return (
    <View style={styles.texts}>
      <LabelBar importance={importance} labelIds={labelIds} style={styles.labels} />
      <Text ignoreLineBreak ellipsizeMode="tail" numberOfLines={1} variant="title">
        {title}
      </Text>
      <View>
        <Text
          ellipsizeMode="tail"
          ignoreLineBreak
          numberOfLines={isOpen ? undefined : SHOWN_LINES}
          style={styles.content}
        >
          {textContent}
        </Text>
        {/* Its height tells how long the text is: browsers do not count lines. */}
        <View aria-hidden pointerEvents="none" style={styles.measure}>
          <Text
            ignoreLineBreak
            onLayout={({ nativeEvent }) =>
              onMeasured(nativeEvent.layout.height > (SHOWN_LINES + 0.5) * LINE_HEIGHT)
            }
            style={styles.content}
          >
            {textContent}
          </Text>
        </View>
      </View>
    </View>
  );
}

interface ToggleProps {
  isOpen: boolean;
  onPress: () => void;
}

function Toggle({ isOpen, onPress }: ToggleProps) {
  const translate = useTranslate();
  return (
    <Pressable
      accessibilityLabel={translate(isOpen ? i18nKeys.QK_CLOSE : i18nKeys.QK_OPEN)}
      accessibilityRole="button"
      aria-expanded={isOpen}
      hitSlop={{ top: 10, right: 10, bottom: 10 }}
      onPress={onPress}
      style={styles.toggle}
    >
      <Icon color={colors.icon.primary} name={isOpen ? 'zt-close' : 'zt-open'} size={24} />
    </Pressable>
  );
}

interface TplListItemProps {
  item: NoticeTemplate;
  selectedId?: number;
  onSelect: (id: number) => void;
}

/** Of a long text only the beginning shows, until somebody wants all of it. */
export function TplListItem({ item, selectedId, onSelect }: TplListItemProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [isLong, setIsLong] = useState(false);
  return (
    <ListItem
      // Outside of what chooses the template.
      headerElement={isLong && <Toggle isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />}
      item={item}
      leftElement={<Left selected={item.id === selectedId} />}
      leftElementStyle="center"
      onPress={({ id }) => onSelect(id)}
      titleElement={<Title {...item} isOpen={isOpen} onMeasured={setIsLong} />}
    />
  );
}

const styles = StyleSheet.create({
  texts: { gap: 4 },
  // Ends before the toggle.
  labels: { minHeight: 24, marginRight: 32 },
  toggle: { position: 'absolute', top: 10, right: 15, zIndex: 1 },
  content: { color: colors.text.secondary, lineHeight: LINE_HEIGHT },
  measure: { position: 'absolute', top: 0, right: 0, left: 0, height: 0, opacity: 0 },
});
