import { createHash, createHmac, timingSafeEqual } from 'node:crypto';
import type { AccountSeed } from '../../data/types.ts';
import { Refused } from '../../server/answer.ts';
import type { LanguageCode } from '../../server/languages.ts';
import type { Device } from './device.ts';

/** Who asks: a device, and the account that is signed in on it. All of it travels in the tokens. */
export interface Session {
  device: Device;
  /** Log-in of the account; missing for a device session. */
  account?: string;
  deviceId: number;
  clientId: number;
  /** Of the init request; a signed-in user's own language holds over it. */
  language: LanguageCode;
}

type Use = 'access' | 'refresh';

interface Payload extends Session {
  use: Use;
  exp: number;
  /** Tells apart tokens of the same moment. */
  jti: string;
}

/**
 * Signed with a fixed key so that sign-ins outlive a restart. The key guards nothing: the accounts
 * of this program are invented and their passwords public.
 */
const KEY = 'demo back end';
const HEADER = encode({ alg: 'HS256', typ: 'JWT' });
export const TOKEN_LIFE_MS = 3_600_000;

let counter = 0;

export function issueTokens(
  session: Session,
  user: AccountSeed | undefined,
  ownPackages: number[],
  now: number,
) {
  const expiresIn = now + (user?.tokenLifeMs ?? TOKEN_LIFE_MS);
  const claims = {
    packages: ownPackages,
    phv: createHash('sha256').update(ownPackages.join()).digest('hex').slice(0, 16),
    ...(user?.benefit ? { benefit: user.benefit } : {}),
  };
  return {
    accessToken: sign({
      ...claims,
      ...session,
      use: 'access',
      exp: expiresIn / 1000,
      jti: nextId(now),
    }),
    refreshToken: sign({ ...session, use: 'refresh', exp: 0, jti: nextId(now) }),
    type: 'Bearer',
    expiresIn,
  };
}

/** The session of an access token, also of an expired one: its language is needed to say so. */
export function readAccessToken(token: string): { session: Session; expiresAt: number } {
  const payload = read(token, 'access');
  if (!payload) throw new Refused('INVALID_TOKEN', 'The access token is not one of this back end');
  return { session: toSession(payload), expiresAt: Math.round(payload.exp * 1000) };
}

export function readRefreshToken(token: string): Session {
  const payload = read(token, 'refresh');
  if (!payload) throw new Refused('403', 'invalid refresh token');
  return toSession(payload);
}

function toSession({ device, account, deviceId, clientId, language }: Payload): Session {
  const session = { device, deviceId, clientId, language };
  return account === undefined ? session : { ...session, account };
}

function nextId(now: number): string {
  counter += 1;
  return `${now.toString(36)}-${counter.toString(36)}`;
}

function sign(payload: Payload): string {
  const text = `${HEADER}.${encode(payload)}`;
  return `${text}.${makeSignature(text)}`;
}

function encode(value: object): string {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}

function makeSignature(text: string): string {
  return createHmac('sha256', KEY).update(text).digest('base64url');
}

function read(token: string, use: Use): Payload | undefined {
  const [header, body, signature, rest] = token.split('.');
  if (!header || !body || !signature || rest !== undefined) return undefined;
  const expected = Buffer.from(makeSignature(`${header}.${body}`));
  const given = Buffer.from(signature);
  if (expected.length !== given.length || !timingSafeEqual(expected, given)) return undefined;
  // Only this program can have written what it signed, so the form needs no further check.
  const payload: Payload = JSON.parse(Buffer.from(body, 'base64url').toString('utf8'));
  return payload.use === use ? payload : undefined;
}
