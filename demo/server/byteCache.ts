/**
 * Parts of answers that are dear to make, ready to be sent. Two generations stand in for an exact
 * order of use: when the newer one is full, what nobody has asked for since is dropped at once.
 */
export class ByteCache {
  private newer = new Map<string, Buffer>();
  private older = new Map<string, Buffer>();
  private readonly generation: number;

  constructor(most: number) {
    this.generation = Math.ceil(most / 2);
  }

  get(key: string, make: () => string): Buffer {
    const known = this.newer.get(key);
    if (known) return known;
    const part = this.older.get(key) ?? Buffer.from(make());
    if (this.newer.size >= this.generation) {
      this.older = this.newer;
      this.newer = new Map();
    }
    this.newer.set(key, part);
    return part;
  }
}
