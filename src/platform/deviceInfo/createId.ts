/** Not a secret: it only has to differ from the ids of other devices. */
export function createId(origin: string): string {
  return `${origin}.${Date.now()}.${Math.random()}`;
}
