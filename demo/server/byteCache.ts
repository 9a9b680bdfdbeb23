/** Parts of answers that are dear to make, ready to be sent, up to a number of them. The oldest go first. */
export class ByteCache {
  private readonly parts = new Map<string, Buffer>();
  private readonly most: number;

  constructor(most: number) {
    this.most = most;
  }

  get(key: string, make: () => string): Buffer {
    const known = this.parts.get(key);
    if (known) return known;
    const part = Buffer.from(make());
    const [oldest] = this.parts.size >= this.most ? this.parts.keys() : [];
    if (oldest !== undefined) this.parts.delete(oldest);
    this.parts.set(key, part);
    return part;
  }
}
