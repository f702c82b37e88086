import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { NoticeFormProps } from '../../form/noticeForm';
import { NoticeContentList, type NoticeContentListProps } from './NoticeContentList';

type ContentBlockProps = PropsWithChildren<NoticeFormProps> &
  Pick<NoticeContentListProps, 'isImageUploading' | 'onImageSelected'>;

/** What the families read. */
export const ContentBlock = ({ form, change, children, ...image }: ContentBlockProps) => (
  <Card style={styles.card}>
    <View style={styles.title}>
      <Text style={styles.label}>{i18nKeys.NOTICE_INPUT_TITLE_LABEL}</Text>
      <Input
        containerStyle={styles.field}
        inputStyle={styles.text}
        maxLength={50}
        onChangeText={(title) => change({ title })}
        placeholder={i18nKeys.NOTICE_INPUT_TITLE_PLACEHOLDER}
        value={form.title}
      />
    </View>
    <Text style={styles.label}>{i18nKeys.NOTICE_INPUT_CONTENT_LABEL}</Text>
    <NoticeContentList
      {...image}
      onSelectedChange={(edit) => change(({ contentList }) => ({ contentList: edit(contentList) }))}
      selected={form.contentList}
    />
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 10 },
  title: { gap: 4, borderBottomWidth: 1, borderBottomColor: colors.line.secondary },
  label: { color: colors.text.secondary },
  field: { borderWidth: 0 },
  text: { paddingHorizontal: 12, fontSize: font.size.l },
});
