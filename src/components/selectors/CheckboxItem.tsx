import { Icon } from '@/components/Icon';
import { componentStyle, font } from '@/components/tokens';

const { selectedIconColor: onColor, unSelectedIconColor: offColor } =
  componentStyle.commonClassSelector.default;

interface CheckboxItemProps {
  selected: boolean;
  selectedIconColor?: string;
  unSelectedIconColor?: string;
  iconSize?: number;
}

export const CheckboxItem = ({
  selected,
  selectedIconColor = onColor,
  unSelectedIconColor = offColor,
  iconSize = font.size.xl,
}: CheckboxItemProps) => (
  <Icon
    color={selected ? selectedIconColor : unSelectedIconColor}
    name={selected ? 'zt-confirm' : 'zt-unconfirmed'}
    size={iconSize}
  />
);
