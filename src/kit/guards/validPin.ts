/*
 * Describes the answer to a PIN check, a single required boolean.
 */
import * as t from 'io-ts';
import { createGuard } from './guardKit';

export const ValidPinGuard = createGuard('ValidPin', { isPinCodeValid: t.boolean });
