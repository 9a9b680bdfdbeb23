import { readTokenPayload } from '@/kit/utilities/tokenPayload';
import type { AccessTokenData } from '@/models/records/session';

/** The claims of an access token; nothing when its payload is not JSON. */
export function parseToken(accessToken: string): AccessTokenData | undefined {
  const payload = readTokenPayload(accessToken);
  try {
    return JSON.parse(payload);
  } catch {
    return undefined;
  }
}
