/** Windows of the whole app in one state, and what waits until there is none. */
function createWindows(longest?: number) {
  const windows = new Set<symbol>();
  const waiting = new Set<() => void>();
  return {
    /** Returns the function that tells that the state has ended. */
    add() {
      const id = Symbol('window');
      windows.add(id);
      const remove = () => {
        windows.delete(id);
        if (windows.size > 0) return;
        const callbacks = [...waiting];
        waiting.clear();
        for (const go of callbacks) go();
      };
      const timer = longest === undefined ? undefined : setTimeout(remove, longest);
      return () => {
        clearTimeout(timer);
        remove();
      };
    },

    /** Calls back once there is none; returns the function that ends the waiting. */
    whenNone(callback: () => void) {
      if (windows.size === 0) callback();
      else waiting.add(callback);
      return () => void waiting.delete(callback);
    },
  };
}

/** Those on their way out. One whose report is lost must not hold up all others. */
export const leavingWindows = createWindows(1000);

/**
 * The open windows of a phone. Links wait for them, since the phone would show the new screen below, and
 * cannot hide a window without losing what was typed there. A browser can, and keeps no account of its own.
 */
export const openWindows = createWindows();
