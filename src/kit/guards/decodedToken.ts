import * as t from 'io-ts';
import { createGuard, makeCreate } from './guardKit';

/** What a viewer's token holds. */
export const DecodedTokenGuard = createGuard('DecodeToken', {
  id: t.union([t.string, t.number]),
  username: t.string,
  profileId: t.string,
  token: t.string,
  externalToken: t.string,
  refreshToken: t.string,
});

export const createDecodedToken = makeCreate(DecodedTokenGuard, 'DecodedToken');

/** What the token of the provider of subscriptions holds. */
export const DecodedCleengTokenGuard = createGuard('CleengDecodeToken', {
  customerId: t.number,
  publisherId: t.number,
  exp: t.number,
});

export const createCleengDecodedToken = makeCreate(DecodedCleengTokenGuard, 'DecodedCleengToken');
