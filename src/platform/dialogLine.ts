import { createWatched } from './listeners';

/** Dialogs that wait for their turn; a host component shows the first. */
export function createDialogLine<Dialog>() {
  const line = createWatched<readonly Dialog[]>([]);
  return {
    first: () => line.get()[0],
    subscribe: line.subscribe,
    add(dialog: Dialog) {
      line.set([...line.get(), dialog]);
    },
    /** False when the dialog has been closed already, by a second press for example. */
    close(dialog: Dialog): boolean {
      const isOpen = line.get().includes(dialog);
      line.set(line.get().filter((other) => other !== dialog));
      return isOpen;
    },
  };
}
