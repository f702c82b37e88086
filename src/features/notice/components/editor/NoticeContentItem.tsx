import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { TextArea } from '@/components/TextArea';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { MAX_TEXT_LENGTH } from '../../form/noticeForm';
import type { NoticeContentBlock } from '../../types';

interface NoticeContentItemProps {
  index: number;
  item: NoticeContentBlock;
  itemValueChange: (index: number, item: NoticeContentBlock) => void;
  handleMoreOperation: (index: number) => void;
}

/** A text or a picture of the body. */
export function NoticeContentItem({
  index,
  item,
  itemValueChange,
  handleMoreOperation,
}: NoticeContentItemProps) {
  const translate = useTranslate();
  return (
    <View style={styles.frame}>
      {item.type === 'text' ? (
        <TextArea
          containerStyle={styles.editor}
          hasBorder={false}
          inputStyle={styles.text}
          maxHeight={150}
          maxLength={MAX_TEXT_LENGTH}
          onChangeText={(content) => itemValueChange(index, { type: 'text', content })}
          placeholder={i18nKeys.NOTICE_INPUT_CONTENT_PLACEHOLDER}
          value={item.content}
        />
      ) : (
        <Image
          accessibilityLabel={item.content.fileName}
          contentFit="cover"
          source={item.content.url}
          style={[styles.editor, styles.picture]}
        />
      )}
      <Pressable
        accessibilityLabel={translate(i18nKeys.QK_OPEN_MENU)}
        accessibilityRole="button"
        hitSlop={8}
        onPress={() => handleMoreOperation(index)}
        style={({ pressed }) => [styles.more, pressed && styles.pressed]}
      >
        <Icon color={colors.icon.primary} name="more" size={20} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.line.primary,
    borderRadius: 8,
    overflow: 'hidden',
  },
  editor: { flex: 1 },
  text: { paddingHorizontal: 12 },
  picture: { height: 200 },
  more: { alignItems: 'center', justifyContent: 'center', width: 36, minHeight: 44 },
  pressed: { opacity: 0.5 },
});
