import * as t from 'io-ts';
import { createGuard } from './guardKit';

/** Tells whether a pay-TV provider guards an asset; `level` is an `AUTHORIZATION_PROTECTION_LEVEL`. */
export const ExternalAuthDetailsGuard = createGuard('ExternalAuthDetails', null, {
  primetime: createGuard('PrimetimeDetails', { isProtected: t.boolean, level: t.string }),
});
