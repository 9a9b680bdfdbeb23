const VERSION_4 = 0x40;
const VARIANT = 0x80;
const GROUPS = /^(.{8})(.{4})(.{4})(.{4})(.{12})$/;

/** A random UUID (version 4). Browsers offer their own only to pages that came over HTTPS. */
export function createUuid(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | VERSION_4;
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | VARIANT;
  const digits = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return digits.replace(GROUPS, '$1-$2-$3-$4-$5');
}
