import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

const NO_PLACE = { x: 0, y: 0, width: 0, height: 0 };

/*
 * A list that has just become shorter is still told the size of rows that are gone, and may draw them once
 * more. The library takes that for a mistake, which ends the app on a phone.
 */
const manager = RecyclerViewManager.prototype;
manager.getLayout = function getLayout(index) {
  return this.tryGetLayout(index) ?? NO_PLACE;
};

const { modifyChildrenLayout } = manager;
manager.modifyChildrenLayout = function modifyRows(rows, count) {
  const present = rows.filter(({ index }) => index < count);
  return modifyChildrenLayout.call(this, present, count);
};
