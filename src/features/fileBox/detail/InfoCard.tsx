/*
 * Lists where a file is kept, who created and last updated it and when, and its remark. The path
 * is handed in ready to show, while the other values are read from the file.
 */
import { StyleSheet } from 'react-native';
import { dateFormat } from '@/common/dates';
import { i18nKeys } from '@/i18n';
import type { FileBoxFileDetail } from '../types';
import { Card } from './Card';
import { RowContainer } from './RowContainer';

/**
 * A missing time gives an empty text, so its row stays with just the label.
 */
const writeTime = (time?: string | null) => (time ? dateFormat(time, 'yyyy/MM/dd HH:mm') : '');

interface InfoCardProps {
  file: FileBoxFileDetail;
  path: string;
}

export const InfoCard = ({ file, path }: InfoCardProps) => (
  <Card>
    <RowContainer label={i18nKeys.QK_FILE_BOX_PATH} value={path} />
    <RowContainer label={i18nKeys.QK_FILE_BOX_CREATOR} value={file.creatorName} />
    <RowContainer label={i18nKeys.QK_FILE_BOX_CREATOR_DATE} value={writeTime(file.createDate)} />
    <RowContainer label={i18nKeys.QK_FILE_BOX_UPDATER} value={file.updaterName} />
    <RowContainer label={i18nKeys.QK_FILE_BOX_UPDATE_DATE} value={writeTime(file.updateDate)} />
    <RowContainer containerStyle={styles.remark} label={i18nKeys.QK_REMARK} value={file.remark} />
  </Card>
);

/**
 * The remark stands below its label, which gives it the card's full width, and as the last row it
 * has no line beneath.
 */
const styles = StyleSheet.create({
  remark: { flexDirection: 'column', gap: 6, borderBottomWidth: 0 },
});
