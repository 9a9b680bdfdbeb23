const toEscape = (character: string) => `%${character.charCodeAt(0).toString(16).padStart(2, '0')}`;

/** The text between the dots of a signed token. Throws where there is none. */
export function readTokenPayload(token: string): string {
  const payload = token.split('.')[1];
  if (payload === undefined) throw new Error('The token has no payload');
  const base64 = payload.replace(/-/g, '+').replace(/_/g, '/').replace(/=+$/, '');
  // Without this text no app starts, and nothing shows that the phones' engine has a TextDecoder.
  return decodeURIComponent(Array.from(atob(base64), toEscape).join(''));
}
