import { offerControls } from '../controls';
import { controls } from './ownSheet';

offerControls('actionSheet', controls);

export const ActionSheetHost = () => null;
export { showOwnSheet as showActionSheet } from './ownSheet';
