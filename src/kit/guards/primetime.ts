/*
 * Describes three answers as records of their own, with no base in common.
 */
import * as t from 'io-ts';
import { createGuard, nullable } from './guardKit';

// Answers about the sign-in with a pay-TV provider.
export const PrimetimeGuard = createGuard('Primetime', { code: t.string, expires: t.number });

/**
 * The flag is a number, as in authenticated: 1, so a boolean is refused.
 */
export const AuthPrimetimeGuard = createGuard('AuthPrimetime', {
  mvpd: t.string,
  userId: t.string,
  authenticated: t.number,
});

/**
 * Each member may be null or absent, so {} fits.
 */
export const CheckAuthPrimetimeGuard = createGuard('CheckAuthPrimetime', {
  message: nullable(t.string),
  token: nullable(t.string),
  expires: nullable(t.number),
});
