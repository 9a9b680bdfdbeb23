/*
 * Turns a filter text into a list of conditions, reading it once from left to right. The nested
 * functions share the position `at`: a successful take moves it past the match, signs and brackets
 * are stepped over by hand, and fail reports it. The caller supplies the allowed names and their
 * kinds, and the first mistake throws, so there is no partial result.
 */
import { Refused } from '../../server/answer.ts';

export type Kind = 'number' | 'time' | 'text';
type Operator = 'in' | 'least' | 'most';

/** One condition of a filter. Times are moments in ms; "==" is "in" with one value. */
export interface Condition<Name extends string = string> {
  name: Name;
  operator: Operator;
  values: readonly (number | string)[];
}

/** The names that a filter may use here, with the kind of their values. */
export type Names<Name extends string> = Readonly<Record<Name, Kind>>;

/**
 * No sign is the beginning of another, so the order does not matter. A new sign that breaks this
 * must stand after the longer one.
 */
const OPERATORS: readonly (readonly [text: string, operator: Operator])[] = [
  ['==', 'in'],
  ['=in=', 'in'],
  ['=ge=', 'least'],
  ['=le=', 'most'],
  ['>=', 'least'],
  ['<=', 'most'],
];

/**
 * The y flag lets a pattern match only at lastIndex, so stray characters are not skipped.
 */
const NAME = /[A-Za-z][A-Za-z.]*/y;
/**
 * The lookahead wants the value to end here: 17 digits are refused, not cut to 16.
 */
const NUMBER = /-?\d{1,16}(?:\.\d{1,6})?(?=[;,) ]|$)/y;
const TIME = /\d{4}-\d\d-\d\dT\d\d:\d\d(?::\d\d(?:\.\d{1,9})?)?(Z|[+-]\d\d:\d\d)?(?=[;,) ]|$)/y;
const TEXT = /"((?:[^"\\]|\\["\\])*)"/y;

/**
 * Reads texts such as `channel.id=in=(9,5);startTime=ge=2024-03-05T20:00:00.000Z`.
 * `readLocalTime` gives the moment of a time without a zone, NaN when there is none.
 */
export function parseFilter<Name extends string>(
  text: string,
  names: Names<Name>,
  readLocalTime: (text: string) => number,
): Condition<Name>[] {
  const conditions: Condition<Name>[] = [];
  let at = 0;

  while (at < text.length) {
    conditions.push(readCondition());
    if (at === text.length) break;
    // One ";" may close the text, but " and " must have something after it.
    if (text[at] === ';') at += 1;
    else if (text.startsWith(' and ', at) && at + 5 < text.length) at += 5;
    else fail('";" or " and " expected');
  }
  return conditions;

  function readCondition(): Condition<Name> {
    const name = take(NAME)?.[0];
    if (name === undefined || !isKnown(name)) return fail('unknown name');
    const found = OPERATORS.find(([sign]) => text.startsWith(sign, at));
    if (!found) return fail('unknown operator');
    const [sign, operator] = found;
    at += sign.length;
    const kind = names[name];
    if (operator !== 'in') {
      if (kind === 'text') fail('a text has no order');
      return { name, operator, values: [readValue(kind)] };
    }
    return { name, operator, values: readValues(kind) };
  }

  function readValues(kind: Kind): (number | string)[] {
    // Brackets do not depend on the sign: "=in=5" and "==(5,7)" are read too.
    if (text[at] !== '(') return [readValue(kind)];
    const values = [];
    // The first round steps over "(" and later ones over ",", so "()" fails for want of a value.
    do {
      at += 1;
      values.push(readValue(kind));
    } while (text[at] === ',');
    if (text[at] !== ')') fail('")" expected');
    at += 1;
    return values;
  }

  function readValue(kind: Kind): number | string {
    if (kind === 'text') {
      const quoted = take(TEXT)?.[1];
      return quoted === undefined
        ? fail('text in double quotes expected')
        : quoted.replace(/\\(.)/g, '$1');
    }
    if (kind === 'number') {
      const digits = take(NUMBER)?.[0];
      return digits === undefined ? fail('number expected') : Number(digits);
    }
    const time = take(TIME);
    if (!time) return fail('time expected');
    const moment = time[1] ? Date.parse(time[0]) : readLocalTime(time[0]);
    return Number.isNaN(moment) ? fail('no such time') : moment;
  }

  function take(pattern: RegExp): RegExpExecArray | null {
    // The patterns are shared between calls and keep their lastIndex, so it is set before each
    // match.
    pattern.lastIndex = at;
    const found = pattern.exec(text);
    if (found) at = pattern.lastIndex;
    return found;
  }

  function isKnown(name: string): name is Name {
    return Object.hasOwn(names, name);
  }

  function fail(reason: string): never {
    throw new Refused('BAD_FILTER', `Filter: ${reason} at character ${at + 1}`);
  }
}
