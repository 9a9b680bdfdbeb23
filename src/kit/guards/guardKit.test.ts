/*
 * Checks the guard builders, the decoding functions and a few helpers beside them. Small sample
 * guards serve the tests: a table shows what they accept and refuse, and the tests after it cover
 * object identity, the text of errors and what must stay out of logs.
 */
import * as t from 'io-ts';
import { getDummyClient } from './dummyClient';
import { ASSET_TYPE_GUARD, BLOCKING_REASON_GUARD, RATING_SYSTEM_GUARD } from './enumGuards';
import type { ApiTypeGuardError, ModelTypeGuardError } from './guardErrors';
import {
  createGuard,
  createTypeWithNoValidation,
  decodeApiResponseWith,
  decodeModelWith,
  extendGuard,
  makeTest,
  nullable,
  optional,
  withEmptyArray,
} from './guardKit';
import { isUndeletableProfile } from './undeletableProfile';

/**
 * Hands back what `run` throws, so that one test can look at several properties of the error. The
 * caller names the kind, and nothing here checks it.
 */
function catchError<Kind extends Error>(run: () => unknown): Kind {
  try {
    run();
  } catch (error) {
    return error as Kind;
  }
  // Stands outside the `try`, or the `catch` above would return this error as if `run` had thrown
  // it.
  throw new Error('Nothing was thrown');
}

const Named = createGuard('Named', { name: t.string });
const Switch = createGuard('Switch', null, { enabled: t.boolean, note: nullable(t.string) });
/**
 * `text` is in the required part but accepts undefined, so `{ id: 'a' }` must pass.
 */
const Film = createGuard('Film', { id: t.string, text: nullable(t.string) }, { length: t.number });
/**
 * `length` is optional in Film and required here. Both parts check it, so one wrong `length` is
 * reported twice.
 */
const Series = extendGuard('Series', Film, { length: t.number }, { parts: t.array(Named) });

// Each row holds a label, a guard, values that must pass and values that must not. 'toString' is
// there because a plain look-up in a table would find it on the prototype.
test.each<[string, t.Mixed, unknown[], unknown[]]>([
  [
    'optional fields',
    Switch,
    [{}, { enabled: undefined, note: null }],
    [null, [], { enabled: null }],
  ],
  ['required fields', Film, [{ id: 'a' }, { id: 'a', text: null, more: 1 }], [{}, { id: 1 }]],
  ['an extended shape', Series, [{ id: 'a', length: 1 }], [{ id: 'a' }, { length: 1 }]],
  ['absent or given', optional(t.string), [undefined, 'a'], [null]],
  ['an empty list for a record', withEmptyArray(Named), [[], { name: 'a' }], [['a'], [null], {}]],
  ['anything', createTypeWithNoValidation('Any'), [null, undefined, 5], []],
  ['asset types', ASSET_TYPE_GUARD, ['custom_item', 'podcast'], ['CUSTOM', 'toString', null]],
  ['reasons of a block', BLOCKING_REASON_GUARD, ['GEO', 'REQUIRES PURCHASE'], ['GEO_TYPE']],
  ['rating scales', RATING_SYSTEM_GUARD, ['100'], [100]],
])('%s', (_case, guard, accepted, refused) => {
  const fits = makeTest(guard);
  expect(accepted.filter((value) => !fits(value))).toEqual([]);
  expect(refused.filter(fits)).toEqual([]);
});

test('a ready guard stays as it is, and a guard needs at least one part', () => {
  // `toBe` asks for the same object: the guard is not wrapped, and the name 'Other' is dropped.
  expect(createGuard('Other', Named)).toBe(Named);
  expect(createGuard('Other', null, Named)).toBe(Named);
  expect(() => createGuard('Nothing')).toThrow('Invalid guard configuration');
});

test('a record that fits comes back itself, with the fields that no guard names', () => {
  const film = { id: 'a', more: true };
  // No copy is made, so the caller and the model share one record, and a change through either
  // shows in both.
  expect(decodeModelWith(Film, film, 'Film')).toBe(film);
  expect(film).toEqual({ id: 'a', more: true });
});

describe('a record that does not fit', () => {
  const SECRET = 'viewer-secret';
  const record = { id: 'a', length: SECRET, parts: [{ name: 'one' }, { name: [SECRET] }] };

  test('is refused with every place, named without its value', () => {
    const error = catchError<ModelTypeGuardError>(() => decodeModelWith(Series, record, 'Show'));
    // `length` fails once in Film and once in what Series adds. The first of `parts` fits, so only
    // index 1 is named. Each line gives the kind that was found, never the value.
    const problems = [
      'Series.length: expected number, found string',
      'Series.length: expected number, found string',
      'Series.parts.1.name: expected string, found array',
    ];

    expect(error.name).toBe('ModelTypeGuardError');
    expect(error.errors).toEqual(problems);
    expect(error.message).toBe(
      `Connot create 'Show'. Data are in wrong shape. Responsible guard is 'SeriesGuard'. \n\n Details: \n ${problems.join('\n\n')}`,
    );
  });

  test('of an answer is kept where no log finds it, and so is the query of its address', () => {
    const address = `https://cms.example/themes?code=${SECRET}`;
    const error = catchError<ApiTypeGuardError>(() =>
      decodeApiResponseWith(Series, record, address),
    );

    expect(error.name).toBe('ApiTypeGuardError');
    expect(error.message).toContain(
      "Api response from 'https://cms.example/themes' has a wrong shape.",
    );
    // The payload can still be read by name, as the very record that was refused.
    expect(error.rejectedPayload).toBe(record);
    // Spreading copies only what can be enumerated, which leaves out the payload. It leaves out an
    // error's `message` as well, so that is added by hand to be searched too.
    expect(JSON.stringify({ ...error, message: error.message })).not.toContain(SECRET);
  });
});

test('every member of the placeholder client says that a real one is missing', () => {
  const client = getDummyClient<{ fetchMenu: () => void }>();
  // Reading the member is enough to throw; it is never called.
  expect(() => client.fetchMenu).toThrow(
    "Accessing 'fetchMenu'. This is dummy implementation. If you want to use 'fetchMenu', use real data client.",
  );
});

test('the answer for a profile that must stay is known by its members', () => {
  // The keys are present although their values are undefined, so the answer has to be known by its
  // keys and not by their content.
  const answer = { canDelete: undefined, resolutionSteps: undefined, cause: undefined };
  expect(isUndeletableProfile(answer)).toBe(true);
  // The last of these records has no `resolutionSteps`.
  expect([null, 'cause', { canDelete: false, cause: '' }].filter(isUndeletableProfile)).toEqual([]);
});
