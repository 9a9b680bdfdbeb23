import { keyValueStore } from '@/platform/keyValueStore';
import { protectedStore } from '@/platform/protectedStore';
import { STORAGE_KEYS } from './storageKeys';

/** The text to store, or null to delete the record. */
type Change = string | null;
type Failures = Map<string, unknown>;

interface Batch {
  changes: Map<string, Change>;
  /** Completes when the device has taken or refused each change. */
  end: Promise<Failures>;
}

/** The login holds the tokens of the session. */
function isProtected(key: string): boolean {
  return protectedStore.isAvailable && key === STORAGE_KEYS.LOGGED_USER_OBJECT;
}

async function applyTogether(changes: [string, Change][]): Promise<void> {
  const texts = changes.filter((change): change is [string, string] => change[1] !== null);
  const removed = changes.filter(([, text]) => text === null).map(([key]) => key);
  if (texts.length) await keyValueStore.setMany(texts);
  if (removed.length) await keyValueStore.removeMany(removed);
}

async function apply(changes: Map<string, Change>): Promise<Failures> {
  const failures: Failures = new Map();
  const attempt = async (key: string, change: () => Promise<void>) => {
    try {
      await change();
    } catch (error) {
      failures.set(key, error);
    }
  };

  const ordinary: [string, Change][] = [];
  for (const [key, text] of changes) {
    if (!isProtected(key)) ordinary.push([key, text]);
    else await attempt(key, () => (text ? protectedStore.write(text) : protectedStore.remove()));
  }
  try {
    await applyTogether(ordinary);
  } catch {
    // One record too many must not take the others with it.
    for (const change of ordinary) await attempt(change[0], () => applyTogether([change]));
  }
  return failures;
}

/**
 * The texts on the device. Changes are written in order, together where several wait, and a
 * change that waits gives way to a newer one of its key: nothing written before a wipe comes back
 * after it. Reads see changes that are still on their way.
 */
export class PersistentRecords {
  private waiting: Batch | undefined;
  private writing: Batch | undefined;
  private revisions = new Map<string, number>();

  /** Changes with every change of the record. */
  getRevision(key: string): number {
    return this.revisions.get(key) ?? 0;
  }

  async read(keys: readonly string[]): Promise<(string | null)[]> {
    const answers = new Map<string, Change>();
    const ordinary: string[] = [];
    for (const key of keys) {
      const pending = this.getPending(key);
      if (pending !== undefined) answers.set(key, pending);
      else if (isProtected(key)) answers.set(key, await protectedStore.read());
      else ordinary.push(key);
    }
    if (ordinary.length) {
      const texts = await keyValueStore.getMany(ordinary);
      ordinary.forEach((key, index) => {
        answers.set(key, texts[index] ?? null);
      });
    }
    return keys.map((key) => answers.get(key) ?? null);
  }

  /** Fails when the device refuses one of these changes. */
  async write(changes: readonly (readonly [string, Change])[]): Promise<void> {
    const batch = this.waiting ?? this.startBatch();
    for (const [key, text] of changes) {
      batch.changes.set(key, text);
      this.revisions.set(key, this.getRevision(key) + 1);
    }
    const failures = await batch.end;
    for (const [key] of changes) {
      if (failures.has(key)) throw failures.get(key);
    }
  }

  private getPending(key: string): Change | undefined {
    const isWaiting = this.waiting?.changes.has(key);
    return (isWaiting ? this.waiting : this.writing)?.changes.get(key);
  }

  private startBatch(): Batch {
    const changes: Batch['changes'] = new Map();
    const previous = this.writing?.end ?? Promise.resolve();
    const end = previous.then(async () => {
      this.waiting = undefined;
      this.writing = batch;
      const failures = await apply(changes);
      this.writing = undefined;
      return failures;
    });
    const batch: Batch = { changes, end };
    this.waiting = batch;
    return batch;
  }
}
