export { CenterComponent } from './CenterComponent';
export { fittingTitle } from './fittingTitle';
export { HeaderIcon, type HeaderIconProps } from './HeaderIcon';
export { LeftComponent } from './LeftComponent';
export { RightComponent } from './RightComponent';
export { ModalScreenHeader, ScreenHeader, type ScreenHeaderProps } from './ScreenHeader';
export { SCREEN_HEADER_HEIGHT, SCREEN_HEADER_SIDE_WIDTH } from './size';
