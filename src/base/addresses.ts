import { DEMO_HOST } from '@/platform/demoBackEnd';

const ADDRESS = /^(https?):\/\/([^/?#\\]+)/i;

/** The machine itself, also as an Android emulator sees it, or a phone that the build was made for. */
const LOCAL_HOSTS = new Set([
  'localhost',
  '127.0.0.1',
  '[::1]',
  '10.0.2.2',
  DEMO_HOST.toLowerCase(),
]);

/** Scheme, host and port in lower case; nothing for a text that is no web address. */
export function getOrigin(address: string): string | undefined {
  const [, scheme, host] = ADDRESS.exec(address) ?? [];
  return scheme && host ? `${scheme}://${host}`.toLowerCase() : undefined;
}

/** For addresses that documents name: HTTPS, and plain HTTP only for the demo back end. */
export function isSafeAddress(address: string): boolean {
  const origin = getOrigin(address);
  if (!origin || origin.includes('@')) return false;
  if (origin.startsWith('https://')) return true;
  return LOCAL_HOSTS.has(origin.slice('http://'.length).replace(/:\d+$/, ''));
}
