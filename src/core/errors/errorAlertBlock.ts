let isAlertShowing = false;

/** An error alert of the query layer shows: further failures raise none. */
export const block = () => {
  isAlertShowing = true;
};
export const isBlocked = () => isAlertShowing;
export const removeBlock = () => {
  isAlertShowing = false;
};
