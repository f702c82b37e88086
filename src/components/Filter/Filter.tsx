import { useState } from 'react';
import { HeaderIcon } from '@/components/ScreenHeader';
import { i18nKeys, useTranslate } from '@/i18n';
import { FilterOverlay, type FilterOverlayProps } from './FilterOverlay';

export interface FilterProps extends Omit<FilterOverlayProps, 'visible' | 'onVisibleChange'> {
  /** A filter is in force. */
  isActive?: boolean;
}

/** The header's glyph with the sheet that it opens. */
export function Filter({ isActive = false, ...props }: FilterProps) {
  const translate = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <HeaderIcon
        accessibilityLabel={translate(i18nKeys.QK_FILTER)}
        name={isActive ? 'zt-monochrome-filtered' : 'zt-filter'}
        onPress={() => setIsOpen(true)}
      />
      <FilterOverlay visible={isOpen} onVisibleChange={setIsOpen} {...props} />
    </>
  );
}
