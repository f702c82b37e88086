import { CenterComponent, ScreenHeader, type ScreenHeaderProps } from '@/components/ScreenHeader';
import { useHeaderTextStyle } from '../../headers';

/** The header of a page, whose title also says which side wrote it. */
export const SideHeader = ({ title = '', ...props }: ScreenHeaderProps) => (
  <ScreenHeader
    centerComponent={<CenterComponent style={useHeaderTextStyle(title)} text={title} />}
    sideWidth={48}
    {...props}
  />
);
