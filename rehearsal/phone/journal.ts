/** What happened on the device, and what must not happen on one. */
export class Journal {
  readonly lines: string[] = [];
  readonly faults: string[] = [];
  private readonly isTold = Boolean(process.env.VERBOSE);

  note(line: string): void {
    this.lines.push(line);
    if (this.isTold) console.log('  ·', line.slice(0, 400));
  }

  fault(line: string): void {
    this.faults.push(line);
    this.note(`FAULT ${line}`);
  }

  check(): void {
    const found = this.faults.splice(0);
    if (found.length > 0) throw new Error(found.join('\n'));
  }

  /** For a native call that nobody has written down yet. */
  refuse(name: string): never {
    this.fault(`The app calls ${name}, which the rehearsal doesn't play yet`);
    throw new Error(`${name} isn't played`);
  }

  /**
   * A fake in the place of native code. It may offer only what the real one does, and whatever else
   * the real one offers fails the run once it is called.
   */
  guard<Fake extends object>(name: string, fake: Fake, offered: Iterable<string>): Fake {
    const real = new Set(offered);
    const invented = Object.keys(fake).filter((key) => !real.has(key));
    if (invented.length > 0) throw new Error(`${name} has no ${invented.join(', ')}`);
    return new Proxy(fake, {
      get: (target, key) => {
        if (key in target || typeof key !== 'string') return Reflect.get(target, key);
        return real.has(key) ? () => this.refuse(`${name}.${key}`) : undefined;
      },
    });
  }
}
