/*
 * Builds the labelled facts shown for an item, taking one of three routes by its kind. Programmes
 * and recordings read their people and category through metadata methods; a series recording is
 * first turned back into a programme and then follows the same route; other items read their
 * catalogue record. The row builders return an array of one row or none, so callers spread them
 * and a missing fact leaves no gap. The order of the spreads is the order of the rows.
 */
import { millisecondsToSeconds } from '@/base/time/units';
import { getDurationMinutesString, toLocaleDateString } from '@/base/time/words';
import { t } from '@/base/translations';
import { personType } from '../../items/kinds';
import { v2ScheduleToV1ProgramDetail } from '../../items/programDetail';
import { ProgramModel } from '../../items/programModel';
import { splitNames } from '../../items/recordParts';
import type { Person } from '../../items/types';
import type { RecordingRecord, ScheduleRecord } from '../../records/catalogue';
import { type AssetRecord, type DescribedItem, getAssetGenre, getRecord } from './assetRecord';
import { getCountriesAndYear } from './assetSubtitle';
import { isRecordingSeries, isSeason, isTvLikeType } from './itemKinds';

/**
 * One entry of a row. People get an entry per name, so that each name carries its own link;
 * languages are joined into a single entry without one.
 */
export interface InfoListValue {
  value: string;
  /** Where a tap leads. */
  link?: { route: 'Search'; params: { queryScope: string } };
}

/** One row of an item's facts. */
export interface InfoListItem {
  label: string;
  values: InfoListValue[];
}

const DATE_OPTIONS: Intl.DateTimeFormatOptions = {
  year: 'numeric',
  month: 'short',
  day: 'numeric',
};

const toRow = (labelKey: string, values: InfoListValue[]): InfoListItem[] =>
  values.length > 0 ? [{ label: t(labelKey), values }] : [];

/**
 * An empty text counts as missing, just as undefined does.
 */
const toTextRow = (labelKey: string, value?: string): InfoListItem[] =>
  toRow(labelKey, value ? [{ value }] : []);

/** A tap on a person searches for what they made. */
const toPeopleRow = (labelKey: string, names: readonly string[]): InfoListItem[] =>
  toRow(
    labelKey,
    names.map((value) => ({ value, link: { route: 'Search', params: { queryScope: 'CAST' } } })),
  );

/**
 * The duration only ever follows the countries and year: without those the text stays empty and
 * the whole row vanishes, even if a duration is known.
 */
function getProductionText(record: AssetRecord): string {
  const production = getCountriesAndYear(record);
  const duration = production && getDurationMinutesString(record.duration);
  return duration ? `${production} | ${duration}` : production;
}

function getBaseRows(item: DescribedItem, locale: string): InfoListItem[] {
  // A season's facts lie in `season`. If it has none, the empty record makes the rows read from it
  // drop out instead of failing.
  const record: AssetRecord = isSeason(item) ? (item.season ?? {}) : getRecord(item);
  // Stays falsy without a date, so that `toTextRow` drops the row; a label with no date behind it
  // would otherwise be shown.
  const licence =
    record.licenceTo &&
    `${t('COMMON.AVAILABLE_FOR_RENT_UNTIL')}: ${toLocaleDateString(record.licenceTo, locale, DATE_OPTIONS)}`;
  return [
    ...toTextRow('COMMON.TITLE_ORIGINAL', record.titleOriginal),
    ...toTextRow('COMMON.GENRE', getAssetGenre(item, locale)),
    ...toTextRow('COMMON.INFO', getProductionText(getRecord(item))),
    ...toTextRow('COMMON.AUDIO', record.dubbedLanguage?.join(', ').toUpperCase()),
    ...toTextRow('COMMON.SUBTITLES', record.subtitles?.join(', ')),
    ...toPeopleRow('COMMON.DIRECTOR', splitNames(record.director)),
    ...toPeopleRow('COMMON.ACTORS', splitNames(record.actors)),
    ...toTextRow('COMMON.LICENCE', licence),
  ];
}

/**
 * Duration and category are both required, the year is optional: `Drama | 2021 | 90 min` becomes
 * `Drama | 90 min` without it.
 */
function getTvInfo(item: DescribedItem): string {
  // Item times are in milliseconds, the duration text wants seconds: 21:00 to 22:30 is 5,400,000
  // ms, hence 5,400 s and 90 minutes.
  const length = (item.getEndTime?.() ?? 0) - (item.getStartTime?.() ?? 0);
  const duration = getDurationMinutesString(millisecondsToSeconds(length));
  const category = item.getCategory?.();
  if (!duration || !category) return '';
  const year = item.getMetaData?.().getReleaseYearString?.();
  return [category, year, duration].filter(Boolean).join(' | ');
}

/**
 * The record's own original title wins over the one in the metadata. An item without metadata
 * yields no people, so both rows of names disappear.
 */
function getTvRows(item: DescribedItem): InfoListItem[] {
  const metadata = item.getMetaData?.();
  const people = metadata?.getPeople?.() ?? [];
  const getNames = (type: Person['personType']) =>
    people.filter((person) => person.personType === type).map(({ name }) => name);
  return [
    ...toTextRow(
      'COMMON.TITLE_ORIGINAL',
      getRecord(item).titleOriginal || metadata?.getOriginalTitle?.(),
    ),
    ...toTextRow('COMMON.INFO', getTvInfo(item)),
    ...toPeopleRow('COMMON.DIRECTOR', getNames(personType.director)),
    ...toPeopleRow('COMMON.ACTORS', getNames(personType.actor)),
  ];
}

/**
 * The programme that a series recording began with. The schedule inside a recording names neither
 * its channel nor its end; the recording does.
 */
function getRecordedProgram(item: DescribedItem): ProgramModel | undefined {
  // The item's own data is tried before its first episode; the first of the two with a schedule
  // supplies everything. An empty series recording ends here with undefined.
  const records = [item.data, item.episodes?.[0]?.data] as (Partial<RecordingRecord> | undefined)[];
  const record = records.find((candidate) => candidate?.schedule);
  if (!record?.schedule) return undefined;
  const { channelId = 0, channelName, startTime, endTime } = record;
  // The recording's values come first and the schedule is spread over them, so whatever the
  // schedule does hold takes precedence.
  const schedule: ScheduleRecord = {
    channel: { id: channelId, name: channelName },
    startTimeUTC: '',
    endTimeUTC: '',
    endTime,
    ...record.schedule,
  };
  // Fills in the start only if the schedule gave null or undefined.
  schedule.startTime ??= startTime;
  return new ProgramModel(v2ScheduleToV1ProgramDetail(schedule), item.locale);
}

/** The rows of the detail page's fact list; facts that are missing have no row. */
export function getInfoListItems(item: DescribedItem, locale: string): InfoListItem[] {
  if (isTvLikeType(item)) return getTvRows(item);
  // A series recording does not count as TV-like, so it needs its own branch; without a schedule
  // it gets an empty list, not the catalogue rows.
  if (!isRecordingSeries(item)) return getBaseRows(item, locale);
  const program = getRecordedProgram(item);
  return program ? getTvRows(program) : [];
}
