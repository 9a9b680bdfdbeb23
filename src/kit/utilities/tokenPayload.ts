/** The text between the dots of a signed token. Throws where there is none. */
export function readTokenPayload(token: string): string {
  const payload = token.split('.')[1];
  if (payload === undefined) throw new Error('The token has no payload');
  const base64 = payload.replace(/-/g, '+').replace(/_/g, '/').replace(/=+$/, '');
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
}
