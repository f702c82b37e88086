/** Built into the phone's app, so that icons are there from the first picture on. */
export const ICON_FONT = 'icomoon';
