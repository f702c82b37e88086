import { noData } from '@/components/drawings/noData';
import { AppLang, i18nKeys, useLang, useTranslate } from '@/i18n';

export interface NoDataIconProps {
  /** Whose records are missing. */
  type?: 'kid' | 'teacher';
  width?: number | string;
  height?: number | string;
}

export function NoDataIcon({ type = 'kid', width, height }: NoDataIconProps) {
  const translate = useTranslate();
  const lettering = useLang() === AppLang.EN ? 'en' : 'jp';
  const Picture = noData[`${type === 'kid' ? '' : 'teacher_'}no_data_${lettering}`];
  return (
    <Picture
      accessibilityLabel={translate(i18nKeys.TEACHER_PUNCH_STATUS_EMPTY)}
      height={height || 260}
      width={width || '50%'}
    />
  );
}
