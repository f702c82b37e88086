import { offerControls } from '../controls';
import { controls } from './ownSheet';

offerControls('actionSheet', controls);

export { ActionSheetHost } from './ActionSheetHost';
export { showOwnSheet as showActionSheet } from './ownSheet';
