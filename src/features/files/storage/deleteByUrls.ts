/**
 * Called when an attachment is removed. Blobs stay: a record that was saved before may still name
 * them.
 */
export const deleteByUrls = (_urls: readonly string[]): void => {};
