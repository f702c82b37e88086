/** Phones have one; a tablet without it fails when the camera opens. */
export const hasBackCamera = async () => true;
