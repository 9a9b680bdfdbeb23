import type { AccessTokenData } from '@/models/records/session';

/** The claims of an access token; nothing when its payload is not JSON. */
export function parseToken(accessToken: string): AccessTokenData | undefined {
  const payload = accessToken.split('.')[1];
  if (payload === undefined) throw new Error('The access token has no payload');
  const base64 = payload.replace(/-/g, '+').replace(/_/g, '/').replace(/=+$/, '');
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  const text = new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
