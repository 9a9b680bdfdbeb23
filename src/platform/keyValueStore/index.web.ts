import { storagePrefix } from '../face';
import { createFakeKeyValueStore } from './fake';
import type { KeyValueStore } from './types';

// The guide of two weeks is larger than what `localStorage` takes, and writing it there would
// hold up the page.
const DATABASE = 'app';
const TABLE = 'records';

function answerOf<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function endOf(transaction: IDBTransaction): Promise<void> {
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onerror = () => reject(transaction.error);
    transaction.onabort = () => reject(transaction.error);
  });
}

/**
 * Safari's engine may wait for ever for a transaction that a page left open when it was closed, also
 * for one that only reads, and then answers nobody. Older browsers only end it by themselves.
 */
const finish = (transaction: IDBTransaction) => transaction.commit?.();

function createDatabaseStore(): KeyValueStore {
  let database: Promise<IDBDatabase> | undefined;

  function open(): Promise<IDBDatabase> {
    if (!database) {
      const request = indexedDB.open(DATABASE, 1);
      request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
      database = answerOf(request);
      const forget = () => {
        database = undefined;
      };
      // The browser closes the connection when it clears the site's data.
      database.then((opened) => {
        opened.onclose = forget;
      }, forget);
    }
    return database;
  }

  async function change(apply: (table: IDBObjectStore) => void): Promise<void> {
    const transaction = (await open()).transaction(TABLE, 'readwrite');
    const end = endOf(transaction);
    apply(transaction.objectStore(TABLE));
    finish(transaction);
    await end;
  }

  return {
    async getMany(keys) {
      const transaction = (await open()).transaction(TABLE, 'readonly');
      const table = transaction.objectStore(TABLE);
      const answers = keys.map((key) => answerOf<unknown>(table.get(storagePrefix + key)));
      finish(transaction);
      return (await Promise.all(answers)).map((text) => (typeof text === 'string' ? text : null));
    },
    setMany: (entries) =>
      change((table) => {
        for (const [key, value] of entries) table.put(value, storagePrefix + key);
      }),
    removeMany: (keys) =>
      change((table) => {
        for (const key of keys) table.delete(storagePrefix + key);
      }),
  };
}

export const keyValueStore: KeyValueStore =
  typeof indexedDB === 'undefined' ? createFakeKeyValueStore() : createDatabaseStore();
