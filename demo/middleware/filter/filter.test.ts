/*
 * Checks the parser and the matcher together. One table runs filters against a single sample
 * programme, another lists texts that must be refused with BAD_FILTER, and the last test covers
 * the helpers that read names and bounds out of conditions. The filter text serves as the
 * assertion message, which shows the row that failed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Refused } from '../../server/answer.ts';
import { boundOf, meets, namedValues } from './match.ts';
import { type Names, parseFilter } from './parse.ts';

const NAMES = {
  'channel.id': 'number',
  start: 'time',
  title: 'text',
  duration: 'number',
} as const satisfies Names<string>;

/** One hour ahead of UTC. */
const readLocalTime = (text: string) => Date.parse(`${text}+01:00`);
const parse = (text: string) => parseFilter(text, NAMES, readLocalTime);

const news = {
  'channel.id': 7,
  start: Date.parse('2024-03-05T19:00:00Z'),
  title: 'News; "late" and \\ more',
  duration: 1800,
};

/**
 * Several rows sit right at a bound. A time without a zone is read as one hour ahead of UTC, so
 * 20:00:00.000 is the sample's start of 19:00Z and still meets "=ge=", while 20:00:01.000 is too
 * late.
 */
const cases: [filter: string, matches: boolean][] = [
  ['', true],
  ['channel.id==7', true],
  ['channel.id=in=(9,5,7);', true],
  ['channel.id=in=(9,5)', false],
  ['duration>=1800;duration<=1800', true],
  ['duration=ge=1801', false],
  ['start=ge=2024-03-05T19:00:00.000Z and start=le=2024-03-05T19:00:00Z', true],
  ['start=ge=2024-03-05T20:00:00.000', true],
  ['start=ge=2024-03-05T20:00:01.000', false],
  ['start=le=2024-03-05T20:00:00.000+01:00', true],
  ['title=="News; \\"late\\" and \\\\ more" and channel.id==7', true],
  ['title=="News"', false],
  ['title=in=("News","x")', false],
];

test('a filter keeps what meets all its conditions', () => {
  for (const [filter, matches] of cases) {
    const isMet = parse(filter).every((condition) => meets(news[condition.name], condition));
    assert.equal(isMet, matches, filter);
  }
  // The bound is one that the sample's duration would meet, so only the missing value can make it
  // fail.
  assert.ok(parse('duration<=99999').every((condition) => !meets(undefined, condition)));
});

test('broken filters are refused', () => {
  // "constructor" is inherited by every plain object and must not pass as a name. The 400 digits
  // exceed what the number pattern takes.
  const broken = [
    'colour==1',
    'constructor==1',
    'channel.id',
    'channel.id=7',
    'channel.id==',
    'channel.id==seven',
    'channel.id=="7"',
    'channel.id=in=()',
    'channel.id=in=(1,2',
    'channel.id==1;;channel.id==1',
    'channel.id==1 and ',
    'channel.id==1, title=="x"',
    ';',
    'title==News',
    'title=="News',
    'title=="a"b"',
    'title>="A"',
    'start=ge=<today_time@20:00>',
    'start=ge=2024-13-45T20:00:00.000Z',
    'start=ge=2024-03-05T20:00:00.000 01:00',
    `channel.id==${'9'.repeat(400)}`,
  ];
  for (const filter of broken) {
    assert.throws(
      () => parse(filter),
      (error) => error instanceof Refused && error.code === 'BAD_FILTER',
      filter,
    );
  }
});

test('named channels keep their order, and several bounds leave the strictest', () => {
  const conditions = parse('channel.id=in=(9,5,9,7);duration>=60;duration>=90');
  assert.deepEqual(namedValues(conditions, 'channel.id'), [9, 5, 7]);
  assert.equal(namedValues(conditions, 'duration'), undefined);
  // Of the lower bounds 60 and 90 the higher one wins; without an upper bound the given 500 comes
  // back.
  assert.equal(boundOf(conditions, 'duration', 'least', 0), 90);
  assert.equal(boundOf(conditions, 'duration', 'most', 500), 500);
});
