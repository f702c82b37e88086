import { guide } from '@/components/drawings/guide';
import { i18nKeys, useTranslate } from '@/i18n';
import { useIntroGuideOption } from './useIntroGuideOption';

interface GuideButtonProps {
  /** Starts the tour of the screen. */
  onPress: () => void;
  width?: number;
  height?: number;
}

export function GuideButton({ onPress, width = 30, height = 30 }: GuideButtonProps) {
  const translate = useTranslate();
  const isWanted = useIntroGuideOption();
  if (!isWanted) return null;
  return (
    <guide.guide
      accessibilityLabel={translate(i18nKeys.GUIDE_SHOW)}
      height={height}
      onPress={onPress}
      width={width}
    />
  );
}
