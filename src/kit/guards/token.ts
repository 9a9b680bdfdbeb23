/*
 * Describes a record that holds a token, checked only for being a string.
 */
import * as t from 'io-ts';
import { createGuard, makeCreate, makeTest } from './guardKit';

export const TokenGuard = createGuard('Token', { token: t.string });

export const createToken = makeCreate(TokenGuard, 'Token');
export const isToken = makeTest(TokenGuard);
