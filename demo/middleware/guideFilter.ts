/*
 * Turns the text of a guide filter into typed conditions and tests programmes against them.
 * readGuideFilter gives the parser the table of permitted names, each with its kind of value, and
 * lets the catalogue read local times. meetsGuideFilter then needs every condition to hold, so an
 * empty list lets each programme through.
 */
import type { Catalogue, Programme } from '../data/types.ts';
import { meets } from './filter/match.ts';
import { type Condition, type Names, parseFilter } from './filter/parse.ts';

const NAMES = {
  'channel.id': 'number',
  scheduleId: 'number',
  startTime: 'time',
  endTime: 'time',
  'program.title': 'text',
  duration: 'number',
} as const satisfies Names<string>;

type GuideName = keyof typeof NAMES;
export type GuideCondition = Condition<GuideName>;

export function readGuideFilter(text: string, catalogue: Catalogue): GuideCondition[] {
  return parseFilter(text, NAMES, (time) => catalogue.localTime(time));
}

/** A title is compared in all its languages: the client may have it from an answer in any of them. */
export function meetsGuideFilter(
  programme: Programme,
  conditions: readonly GuideCondition[],
): boolean {
  return conditions.every((condition) => {
    if (condition.name !== 'program.title') {
      return meets(readNumber(programme, condition.name), condition);
    }
    const { sk, cs, en } = programme.title;
    return meets(sk, condition) || meets(cs, condition) || meets(en, condition);
  });
}

function readNumber(programme: Programme, name: Exclude<GuideName, 'program.title'>): number {
  switch (name) {
    case 'channel.id':
      return programme.channelId;
    case 'scheduleId':
      return programme.scheduleId;
    case 'startTime':
      return programme.start;
    case 'endTime':
      return programme.end;
    case 'duration':
      // Start and end are in milliseconds and the filter compares seconds: a programme of
      // 5,400,000 ms counts as 5400.
      return (programme.end - programme.start) / 1000;
  }
}
