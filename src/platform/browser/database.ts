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

/** One request to the browser's database, settled once it is kept. Requests run in their order. */
export async function request<Value>(
  name: StoreName,
  mode: IDBTransactionMode,
  ask: (store: IDBObjectStore) => IDBRequest<Value>,
): Promise<Value> {
  opening ??= open();
  const database = await opening;
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(name, mode);
    const asked = ask(transaction.objectStore(name));
    // At once, so that it is kept even when the user closes the page right now.
    transaction.commit();
    transaction.oncomplete = () => resolve(asked.result);
    transaction.onabort = () =>
      reject(transaction.error ?? new Error('The browser dropped a request to its database.'));
  });
}
