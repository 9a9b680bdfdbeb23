import type { Catalogue, Programme } from '../data/types.ts'
import { meetsAll } from './filter/match.ts'
import { type Condition, type Names, parseFilter } from './filter/parse.ts'

const NAMES = {
  'channel.id': 'number',
  scheduleId: 'number',
  startTime: 'time',
  endTime: 'time',
  'program.title': 'text',
  duration: 'number',
} as const satisfies Names<string>

export type GuideName = keyof typeof NAMES
export type GuideCondition = Condition<GuideName>

export function readGuideFilter(text: string, catalogue: Catalogue): GuideCondition[] {
  return parseFilter(text, NAMES, (time) => catalogue.localTime(time))
}

/** A title is compared in all its languages: the client may have it from an answer in any of them. */
export function meetsGuideFilter(programme: Programme, conditions: readonly GuideCondition[]): boolean {
  const titles = conditions.filter(({ name }) => name === 'program.title')
  const others = conditions.filter(({ name }) => name !== 'program.title')
  return (
    meetsAll(programme, others, readValue) &&
    titles.every(({ values }) => Object.values(programme.title).some((title) => values.includes(title)))
  )
}

function readValue(programme: Programme, name: GuideName): number | undefined {
  switch (name) {
    case 'channel.id':
      return programme.channelId
    case 'scheduleId':
      return programme.scheduleId
    case 'startTime':
      return programme.start
    case 'endTime':
      return programme.end
    case 'duration':
      return (programme.end - programme.start) / 1000
    default:
      return undefined
  }
}
