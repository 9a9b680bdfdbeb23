/*
 * Tests rules from their JSON form to the ruling they give. Each rule passes through the same
 * reader that the control interface uses, and is then asked for with a service, a method and a
 * path. The cases cover the order and using up of rules, the reach of paths, the search in the
 * query, the answers, and what the reader refuses.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { ControlFault } from './fault.ts';
import { Rules, readRule } from './rules.ts';

/**
 * The rules are added in the order given, and that order decides which one wins.
 */
function makeRules(...values: Record<string, unknown>[]): Rules {
  const rules = new Rules();
  for (const value of values) rules.add(readRule(value));
  return rules;
}

test('the first rule that matches wins until it is used up', () => {
  const rules = makeRules(
    { path: '/v2/television/*', method: 'get', status: 503, times: 2 },
    { path: '/v2/television/epg', status: 500 },
  );
  // Each call uses up one time of a rule, so the four calls below must run in this order: two take
  // the 503, then the second rule answers. The rule's "get" also shows that a method may be in
  // small letters.
  const statuses = () => rules.take('middleware', 'GET', '/v2/television/epg')?.answer?.status;
  assert.deepEqual([statuses(), statuses(), statuses(), statuses()], [503, 503, 500, 500]);
  assert.equal(rules.take('middleware', 'POST', '/v2/television/detail'), undefined);
});

test('a path reaches its service, and with a mount that service only', () => {
  const cases: [
    rule: string,
    mount: 'cms' | 'middleware' | 'logs' | 'streams',
    path: string,
    matches: boolean,
  ][] = [
    ['/menus', 'cms', '/menus', true],
    ['/menus', 'cms', '/menus/1', false],
    ['/cms/*', 'cms', '/menus', true],
    ['/cms/*', 'middleware', '/menus', false],
    ['/cms//menus', 'cms', '/menus', true],
    ['/logs', 'logs', '/', true],
    ['/*', 'middleware', '/events', true],
    ['/*', 'streams', '/live/1/a/master.m3u8', false],
    ['/streams/live/*', 'streams', '/live/1/a/master.m3u8', true],
    ['/streams/live/*', 'streams', '/film/1/a/master.m3u8', false],
  ];
  for (const [path, mount, asked, matches] of cases) {
    const found = makeRules({ path, status: 404 }).take(mount, 'GET', asked);
    assert.equal(found !== undefined, matches, `${path} for ${mount} ${asked}`);
  }
});

test('a text of the query tells one request from others to the same path', () => {
  // The "==" is percent-encoded in the query, so the first case passes only if values are decoded
  // before the search. "limit=20" needs key and value joined.
  const filter = encodeURIComponent('categories.genres.id==11');
  for (const [query, matches] of [
    ['genres.id==11', true],
    ['limit=20', true],
    ['genres.id==12', false],
  ] as const) {
    const rules = makeRules({ path: '/vod/movies', query, status: 500 });
    const found = rules.take('middleware', 'GET', '/vod/movies', `limit=20&filter=${filter}`);
    assert.equal(found !== undefined, matches, query);
  }
});

test('a rule says what is answered', () => {
  const answerOf = (rule: object) => makeRules({ path: '/a', ...rule }).take('cms', 'GET', '/a');
  const refusal = { success: false, errorCode: 'X', errorMessage: 'No' };
  assert.deepEqual(answerOf({ errorCode: 'X', errorMessage: 'No' })?.answer, {
    status: 200,
    body: refusal,
  });
  // A text is answered unchanged, while null, in the next line, is a body as well and is sent as
  // the JSON text "null".
  assert.equal(answerOf({ body: '<html>', status: 502 })?.answer?.body, '<html>');
  assert.equal(answerOf({ body: null })?.answer?.body, 'null');
  assert.deepEqual(answerOf({ status: 555 })?.answer, { status: 555 });
  // A delay alone leaves out the answer, so the request goes on as usual after the wait.
  assert.deepEqual(answerOf({ delayMs: 50 }), { delayMs: 50, drop: false });
  assert.equal(answerOf({ drop: true })?.drop, true);
});

test('a rule that would do nothing, or not what its writer meant, is refused', () => {
  // The rule with only a path is well formed but would have no effect. The others have a bad path,
  // a misspelt name, a wrong type or range, or parts that do not go together.
  const broken: Record<string, unknown>[] = [
    {},
    { path: '/a' },
    { path: 'a', status: 500 },
    { path: '/a*b', status: 500 },
    { path: '/a?b=1', status: 500 },
    { path: '/a', staus: 500 },
    { path: '/a', status: '500' },
    { path: '/a', status: 99 },
    { path: '/a', status: 500, times: 0 },
    { path: '/a', delayMs: -1 },
    { path: '/a', errorMessage: 'without a code' },
    { path: '/a', errorCode: 'X', body: {} },
  ];
  for (const rule of broken)
    assert.throws(() => readRule(rule), ControlFault, JSON.stringify(rule));
});
