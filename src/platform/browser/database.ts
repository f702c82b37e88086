type StoreName = 'storage' | 'secrets';

let opening: Promise<IDBDatabase> | undefined;

function open(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const opened = indexedDB.open('quendolark-t', 1);
    opened.onupgradeneeded = () => {
      opened.result.createObjectStore('storage');
      opened.result.createObjectStore('secrets');
    };
    opened.onsuccess = () => {
      // The browser closes a database when the user clears the site's data.
      opened.result.onclose = () => {
        opening = undefined;
      };
      resolve(opened.result);
    };
    opened.onerror = () => {
      opening = undefined;
      reject(opened.error ?? new Error('The browser refused its database.'));
    };
  });
}

async function begin(name: StoreName, mode: IDBTransactionMode) {
  opening ??= open();
  return (await opening).transaction(name, mode);
}

const lossOf = ({ error }: IDBTransaction) =>
  error ?? new Error('The browser dropped a request to its database.');

/** Waits for every earlier write. */
export async function read(name: StoreName, key: string): Promise<unknown> {
  const transaction = await begin(name, 'readonly');
  return new Promise((resolve, reject) => {
    const asked = transaction.objectStore(name).get(key);
    // Not when the transaction ends: a large value may arrive later than that.
    asked.onsuccess = () => resolve(asked.result);
    transaction.onabort = () => reject(lossOf(transaction));
  });
}

/** Settles once the change is kept. Changes happen in their order. */
export async function write(name: StoreName, change: (store: IDBObjectStore) => void) {
  const transaction = await begin(name, 'readwrite');
  return new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(lossOf(transaction));
    change(transaction.objectStore(name));
    // At once, so that it is kept even when the user closes the page right now.
    transaction.commit();
  });
}
