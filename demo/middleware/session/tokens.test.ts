/*
 * Tests the tokens from both sides: what is issued must read back as the same session, and what
 * was altered or belongs to the other use must be refused. A fixed moment and session make the
 * expected values exact.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Refused } from '../../server/answer.ts';
import {
  issueTokens,
  readAccessToken,
  readRefreshToken,
  type Session,
  TOKEN_LIFE_MS,
} from './tokens.ts';

const NOW = Date.parse('2024-03-05T19:00:00Z');
const session: Session = {
  device: { dsid: 'd-1', name: 'Telefón ☎', type: 'OTT_ANDROID' },
  account: 'viewer',
  deviceId: 1001,
  clientId: 4711,
  language: 'SK',
};

/**
 * Builds the check that `assert.throws` runs on the error: the class and the code must both match,
 * so an unexpected `TypeError` fails the test.
 */
function refusedWith(code: string) {
  return (error: unknown) => error instanceof Refused && error.code === code;
}

test('tokens carry the session and the claims that clients read', () => {
  const token = issueTokens(session, undefined, [101, 102], NOW);
  assert.equal(token.expiresIn, NOW + TOKEN_LIFE_MS);
  assert.deepEqual(readAccessToken(token.accessToken), { session, expiresAt: token.expiresIn });
  assert.deepEqual(readRefreshToken(token.refreshToken), session);

  // Decodes the middle part without the key, as a client would.
  const claims = JSON.parse(
    Buffer.from(token.accessToken.split('.')[1] ?? '', 'base64url').toString(),
  );
  assert.equal(claims.clientId, 4711);
  assert.deepEqual(claims.packages, [101, 102]);
  // One package fewer changes the hashed text from `101,102` to `101`, and `phv` with it.
  const other = issueTokens(session, undefined, [101], NOW);
  assert.notEqual(
    JSON.parse(Buffer.from(other.accessToken.split('.')[1] ?? '', 'base64url').toString()).phv,
    claims.phv,
  );
});

test('two tokens of the same moment differ', () => {
  const make = () => issueTokens(session, undefined, [], NOW).accessToken;
  assert.notEqual(make(), make());
});

test('a token that was changed, cut or used for the other purpose is refused', () => {
  const { accessToken, refreshToken } = issueTokens(session, undefined, [], NOW);
  const [header, , signature] = accessToken.split('.');
  // A well-formed body under the old header and signature, so that only the comparison of
  // signatures can turn it down.
  const forged = Buffer.from(
    JSON.stringify({ ...session, account: 'iptv', use: 'access', exp: 9e9 }),
  ).toString('base64url');
  // In turn: missing parts, a signature of the wrong length twice, a fourth part, a changed body,
  // and a correctly signed token whose `use` is wrong.
  const broken = [
    '',
    'a',
    'a.b.c',
    `${accessToken}x`,
    `${accessToken}.x`,
    `${header}.${forged}.${signature}`,
    refreshToken,
  ];
  for (const token of broken)
    assert.throws(() => readAccessToken(token), refusedWith('INVALID_TOKEN'), token);
  assert.throws(() => readRefreshToken(accessToken), refusedWith('403'));
});
