import { createCleengDecodedToken, createDecodedToken } from '../guards/decodedToken';
import { readTokenPayload } from './tokenPayload';

// Nobody has checked the signatures of these tokens: what they say is for showing, never for
// deciding what a viewer may do.

/** What a token carries between its dots; nothing when that can't be read. */
export function decodeBase64Token(token: string): unknown {
  try {
    return JSON.parse(readTokenPayload(token));
  } catch {
    // The readers below tell which shape was expected. The error here may quote the token.
    return undefined;
  }
}

export const decodedToken = (token: string) => createDecodedToken(decodeBase64Token(token));

export const decodedCleengToken = (token: string) =>
  createCleengDecodedToken(decodeBase64Token(token));

/** The viewer's token of the provider of subscriptions, which the token of the CMS carries. */
export function extractCleengDataFromCorvaneToken(token: string) {
  const { externalToken, username } = decodedToken(token);
  return {
    cleengToken: externalToken,
    expirationTimestamp: decodedCleengToken(externalToken).exp,
    email: username,
  };
}
