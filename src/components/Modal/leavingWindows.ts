/** A window whose report is lost must not hold up all others. */
const LONGEST = 1000;

const leaving = new Set<symbol>();
const waiting = new Set<() => void>();

/** Windows of the whole app that are on their way out. */
export const leavingWindows = {
  /** Returns the function that tells that the window has gone. */
  add() {
    const id = Symbol('window');
    leaving.add(id);
    const remove = () => {
      leaving.delete(id);
      if (leaving.size === 0) for (const go of waiting) go();
    };
    const timer = setTimeout(remove, LONGEST);
    return () => {
      clearTimeout(timer);
      remove();
    };
  },

  /** Calls back once there is none; returns the function that ends the waiting. */
  whenNone(callback: () => void) {
    if (leaving.size === 0) callback();
    else waiting.add(callback);
    return () => void waiting.delete(callback);
  },
};
