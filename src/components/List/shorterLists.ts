import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

const NO_PLACE = { x: 0, y: 0, width: 0, height: 0 };

/**
 * A list that has just become shorter is still told the size of rows that are gone, and may draw them once
 * more. The library takes that for a mistake, which ends the app on a phone.
 */
RecyclerViewManager.prototype.getLayout = function getLayout(index) {
  return this.tryGetLayout(index) ?? NO_PLACE;
};
