/** Items of a fetcher by id. They stay as long as the fetcher lives. */
export class DataCache<T> {
  private data = new Map<string, T>();
  private readonly getId: (item: T) => string | number;

  constructor(getId: (item: T) => string | number) {
    this.getId = getId;
  }

  addItem(item: T): void {
    this.data.set(String(this.getId(item)), item);
  }

  addItems(items: readonly T[]): void {
    for (const item of items) this.addItem(item);
  }

  findItem(id: string | number): T | undefined {
    return this.data.get(String(id));
  }

  getCache(): Map<string, T> {
    return new Map(this.data);
  }

  setCache(cache: ReadonlyMap<string, T>): void {
    this.data = new Map(cache);
  }

  clear(): void {
    this.data.clear();
  }
}
