import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { replaceNewlineChar } from '@/common/text';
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

type TitleProps = Pick<NoticeTemplate, 'title' | 'textContent' | 'importance' | 'labelIds'>;

/** The template as it reads; of a long text only the beginning, until somebody wants all of it. */
function Title({ title, textContent, importance, labelIds }: TitleProps) {
  const translate = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  const [isLong, setIsLong] = useState(false);
  const content = replaceNewlineChar(textContent);
  return (
    <View style={styles.texts}>
      <View style={styles.head}>
        <LabelBar importance={importance as 0 | 1} labelIds={labelIds} style={styles.labels} />
        {isLong && (
          <Pressable
            accessibilityLabel={translate(isOpen ? i18nKeys.QK_CLOSE : i18nKeys.QK_OPEN)}
            accessibilityRole="button"
            aria-expanded={isOpen}
            hitSlop={{ top: 10, right: 10, bottom: 10 }}
            onPress={() => setIsOpen(!isOpen)}
          >
            <Icon color={colors.icon.primary} name={isOpen ? 'zt-close' : 'zt-open'} size={24} />
          </Pressable>
        )}
      </View>
      <Text ignoreLineBreak ellipsizeMode="tail" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View>
        <Text
          ellipsizeMode="tail"
          ignoreLineBreak
          numberOfLines={isOpen ? undefined : SHOWN_LINES}
          style={styles.content}
        >
          {content}
        </Text>
        {/* Its height tells how long the text is: browsers do not count lines. */}
        <View aria-hidden pointerEvents="none" style={styles.measure}>
          <Text
            ignoreLineBreak
            onLayout={({ nativeEvent }) =>
              setIsLong(nativeEvent.layout.height > (SHOWN_LINES + 0.5) * LINE_HEIGHT)
            }
            style={styles.content}
          >
            {content}
          </Text>
        </View>
      </View>
    </View>
  );
}

interface TplListItemProps {
  item: NoticeTemplate;
  selectedId?: number;
  onSelect: (id: number) => void;
}

export const TplListItem = ({ item, selectedId, onSelect }: TplListItemProps) => (
  <ListItem
    item={item}
    leftElement={<Left selected={item.id === selectedId} />}
    leftElementStyle={styles.left}
    onPress={({ id }) => onSelect(id)}
    titleElement={<Title {...item} />}
  />
);

const styles = StyleSheet.create({
  left: { justifyContent: 'center', marginRight: 12 },
  texts: { gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  labels: { flex: 1 },
  title: { fontSize: font.size.l, fontWeight: font.weight.bold },
  content: { color: colors.text.secondary, lineHeight: LINE_HEIGHT },
  measure: { position: 'absolute', top: 0, right: 0, left: 0, height: 0, opacity: 0 },
});
