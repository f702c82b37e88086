import { useToday } from '@/core/hooks';
import { Icon, type GlyphName, type IconProps } from './Icon';

export interface DateIconProps extends Omit<IconProps, 'name'> {
  /** Today, when absent. */
  inputDate?: Date;
}

/** A calendar leaf with the day of the month. */
export function DateIcon({ inputDate, ...props }: DateIconProps) {
  const today = useToday();
  const day = (inputDate ?? today).getDate();
  // The font has a leaf for each day from 1 to 31.
  return <Icon {...props} name={`calendar${day}` as GlyphName} />;
}
