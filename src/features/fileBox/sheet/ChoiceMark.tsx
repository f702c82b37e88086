import { Icon } from '@/components/Icon';
import { colors } from '@/components/tokens';

/** What is chosen, and what could be. */
export const ChoiceMark = ({ isChosen }: { isChosen: boolean }) => (
  <Icon
    color={isChosen ? colors.ui.primary : colors.icon.secondary}
    name={isChosen ? 'zt-confirm' : 'zt-unconfirmed1'}
    size={22}
  />
);
