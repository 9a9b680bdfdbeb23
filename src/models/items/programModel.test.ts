/*
 * Follows programmes from the schedule record to the answers on screen: conversion, status,
 * pictures, progress, recording and grouping. The makers' START and END lie 90 minutes apart, and
 * most expected values are worked out from these two. Tests at a boundary pass the moment in, so
 * their results do not depend on the clock. The last tests cover missing, broken and empty input.
 */
import { DAY, HOUR, MINUTE } from '@/base/time/units';
import type { RecordingEnabledUntil, ScheduleRecord } from '../records/catalogue';
import {
  END,
  makeDetail,
  makeProgram,
  makeRecording,
  makeSchedule,
  START,
} from '../testing/records';
import { v2ScheduleToV1ProgramDetail } from './programDetail';
import { ProgramModel } from './programModel';
import { ProgramSeriesModel } from './programSeriesModel';
import { toProgramModels } from './toProgramModels';

/**
 * Without a complete window of its own, a programme stays in the archive for this long after its
 * end.
 */
const CONFIG = { archiveSchedulesValidInMillis: 24 * HOUR };

describe('schedule status', () => {
  // This window ends later than the configured 24 hours, so a result at END + 30 hours shows which
  // of the two rules decided.
  const open = { archiveFrom: START, archiveTo: END + 48 * HOUR };
  // Start and end both still count as live, and the archive begins one millisecond after the end.
  // A programme's own window excludes its last instant: exactly at archiveTo the status is
  // 'expired'. A null start closes the window even though the configuration would allow it,
  // whereas an absent start makes the window incomplete, and the configuration decides again.
  it.each([
    ['before the start', START - 1, {}, CONFIG, 'future'],
    ['at the start', START, {}, CONFIG, 'live'],
    ['at the end', END, {}, CONFIG, 'live'],
    ['just ended', END + 1, {}, CONFIG, 'archive'],
    ['just ended, depth of the archive unknown', END + 1, {}, undefined, 'expired'],
    ['out of the archive', END + 24 * HOUR + 1, {}, CONFIG, 'expired'],
    ['inside its own window', END + 30 * HOUR, open, undefined, 'archive'],
    ['at the end of its own window', open.archiveTo, open, CONFIG, 'expired'],
    ['its own window closed', END + 1, { archiveFrom: null, archiveTo: END }, CONFIG, 'expired'],
    ['half a window', END + 1, { archiveTo: END }, CONFIG, 'archive'],
  ])('%s', (_name, now, window, config, status) => {
    expect(new ProgramModel(makeDetail(window), 'sk', config).getScheduleStatus(now)).toBe(status);
  });

  it('can leave the window aside', () => {
    const program = new ProgramModel(
      makeDetail({ archiveFrom: null, archiveTo: null }),
      'sk',
      CONFIG,
    );
    // The second argument switches the programme's own window off. Its null ends would mean a
    // closed archive, but the 24 hours of the configuration apply instead.
    expect(program.getScheduleStatus(END + 1, false)).toBe('archive');
  });

  it('of a guide programme follows the configuration, since its conversion names no window', () => {
    // No archive times are passed, so the detail lacks both keys. Stored as null, they would close
    // the archive and the status would be 'expired'.
    const detail = v2ScheduleToV1ProgramDetail(makeSchedule());
    const program = new ProgramModel(detail, 'sk', CONFIG);
    expect(program.getScheduleStatus(END + 1)).toBe('archive');
  });
});

describe('conversion of a schedule record', () => {
  it('fills the flat record', () => {
    const until = { go: END, iptv: null };
    // The arguments go by position. The undefined one is hasArchive, which makes its default read
    // the value from the fallback channel; the two nulls fill parameters that are not used.
    const detail = v2ScheduleToV1ProgramDetail(
      makeSchedule(),
      { hasArchive: true, logoUrl: 'https://i.test/row.png' },
      'Argument',
      'https://i.test/argument.png',
      1,
      2,
      until,
      undefined,
      true,
      null,
      null,
      true,
    );
    // The record's channel name wins over 'Argument', while the logo argument wins over the one of
    // the fallback channel. Fields not listed here are not compared.
    expect(detail).toMatchObject({
      id: 700,
      start: START,
      end: END,
      live: true,
      channelname: 'One',
      channelLogoUrl: 'https://i.test/argument.png',
      archiveFrom: 1,
      archiveTo: 2,
      recordingEnabledUntil: until,
      hasArchive: true,
      seekingForbidden: true,
      thumbnailsEnabled: true,
      actors: ['Ana Doe'],
      directors: ['Bo Ray'],
      category: 'Drama',
    });
  });

  it('reads the second choice of names, logos and times', () => {
    // The channel has nothing but its id, so its name and logo have to come from the arguments.
    const schedule = makeSchedule({ channel: { id: 7 }, scheduleFlag: undefined });
    const { startTimeUTC, endTimeUTC, ...rest } = schedule;
    // The UTC keys are left out, which forces the second choice of times. The end is given as a
    // number of milliseconds, which the conversion accepts too.
    const older = { ...rest, startTime: startTimeUTC, endTime: END } as ScheduleRecord;
    const detail = v2ScheduleToV1ProgramDetail(older, { logoUrl: 'https://i.test/row.png' }, 'Two');
    expect(detail).toMatchObject({
      start: START,
      end: END,
      live: false,
      channelname: 'Two',
      channelLogoUrl: 'https://i.test/row.png',
      hasArchive: false,
      recordingEnabledUntil: { go: null, iptv: null },
    });
  });

  // In the row for roles only the directors are missing: an empty list of actors is fine, an
  // absent list is not.
  it.each([
    ['programme', { program: undefined }],
    ['values', { program: { ...makeProgram(), programValue: undefined } }],
    ['roles', { program: { ...makeProgram(), programRole: { actors: [] } } }],
    ['channel', { channel: undefined }],
  ])('fails without %s', (_name, broken) => {
    const schedule = { ...makeSchedule(), ...broken } as unknown as ScheduleRecord;
    expect(() => v2ScheduleToV1ProgramDetail(schedule)).toThrow();
  });
});

describe('programme', () => {
  it('chooses pictures by their mark', () => {
    const program = new ProgramModel(v2ScheduleToV1ProgramDetail(makeSchedule()));
    // A call without arguments asks for a low preview on a TV, hence the width of 220. The poster
    // is the picture with VERT in its path.
    expect(program.getImageUrl()).toBe('https://i.test/1.jpg?w=220');
    expect(program.getImageUrl('POSTER', 'HIGH', 'MOBILE')).toBe('https://i.test/VERT/1.jpg?h=507');
    const posterOnly = new ProgramModel(makeDetail({ images: ['https://i.test/VERT/1.jpg'] }));
    // The only picture is marked as a poster, and it does not stand in for the preview.
    expect(posterOnly.getImageUrl()).toBeUndefined();
  });

  // A Date is an instant, and a number is elapsed time as long as it is below 365 days in
  // milliseconds. So 45 of 90 minutes give 50, and one millisecond below the limit is far past the
  // end and is capped at 100. From the limit on, a number is an instant too: 365 days after the
  // epoch is the start of 1971, before the programme begins, so the progress is 0.
  it.each([
    ['a date', new Date(START + 45 * MINUTE), 50],
    ['an instant before the start', START - 1, 0],
    ['elapsed time', 45 * MINUTE, 50],
    ['the longest elapsed time', 365 * DAY - 1, 100],
    ['the first instant', 365 * DAY, 0],
  ])('takes %s for its progress', (_name, moment, percent) => {
    expect(new ProgramModel(makeDetail()).getProgressPercent(moment)).toBe(percent);
  });

  // The moment asked about is START. A window that closes at START + 1 is still open, one that
  // closes at START is not. One open platform is enough for `anywhere`, but a channel of type
  // 'VOD' rules recording out even when both windows are open.
  it.each<{
    when: string;
    until?: RecordingEnabledUntil;
    channelType?: string;
    onGo: boolean;
    anywhere: boolean;
  }>([
    { when: 'before the end', until: { go: START + 1, iptv: null }, onGo: true, anywhere: true },
    { when: 'at the end', until: { go: START, iptv: null }, onGo: false, anywhere: false },
    { when: 'for the other platform', until: { go: null, iptv: END }, onGo: false, anywhere: true },
    {
      when: 'on a channel of films',
      until: { go: END, iptv: END },
      channelType: 'VOD',
      onGo: false,
      anywhere: false,
    },
    { when: 'without a window', onGo: false, anywhere: false },
  ])('can be recorded $when: $anywhere', ({ until, channelType, onGo, anywhere }) => {
    const program = new ProgramModel(makeDetail({ recordingEnabledUntil: until, channelType }));
    expect(program.isRecordableOnPlatform('go', START)).toBe(onGo);
    expect(program.isRecordable(START)).toBe(anywhere);
  });

  it('groups its recordings and tells their status by its own times', () => {
    // Both records belong to one programme, so they become a single entry that holds an id for
    // each platform, whichever comes first.
    const records = [makeRecording({ id: 1, platform: 'iptv' }), makeRecording({ id: 2 })];
    const program = new ProgramModel(makeDetail(), 'sk', undefined, records);
    expect(program.recordings.map((recording) => recording.ids)).toEqual([{ go: 2, iptv: 1 }]);
    // Start and end both count as 'recorded'; one millisecond outside them the status is
    // 'scheduled' or 'archived'.
    expect([START - 1, START, END, END + 1].map((now) => program.getRecordingStatus(now))).toEqual([
      'scheduled',
      'recorded',
      'recorded',
      'archived',
    ]);
    // The copy takes the recordings along, and the model it was made from keeps its own name.
    expect(program.copyWith({ name: 'Copy' }).recordings).toEqual(program.recordings);
    expect(program.data.name).toBe('Harbour');
  });

  it("reads the channel list's own fields first", () => {
    const detail = makeDetail({
      parentalRating: 'P7',
      parentalRatingStr: 'P18',
      adult: true,
      ao: false,
    });
    // Each pair of fields disagrees, so the answers show which one was read. A rating of 7 would
    // pass the limit of 15 and 18 does not; likewise `adult` wins over `ao`.
    const program = new ProgramModel(detail);
    expect(program.isBlocked(15)).toBe(true);
    expect(program.isAdult()).toBe(true);
    expect(program.getMetaData().getParentalRatingString()).toBe('18+');
  });

  it('counts the minutes that remain only while it runs', () => {
    const metadata = new ProgramModel(makeDetail()).getMetaData();
    // Both ends are excluded. One millisecond after the start, the remaining time rounds up to the
    // full 90 minutes; one millisecond before the end it rounds up to 1, so it does not reach 0
    // while the programme runs.
    expect(metadata.getRemainingTime(START)).toBeUndefined();
    expect(metadata.getRemainingTime(START + 1)).toBe(90);
    expect(metadata.getRemainingTime(END - 1)).toBe(1);
    expect(metadata.getRemainingTime(END)).toBeUndefined();
  });

  it('answers without a record', () => {
    const program = new ProgramModel();
    const metadata = program.getMetaData();
    // A model without a record is 'live' as well, so this status does not prove that a start and
    // an end are known.
    expect(program.getScheduleStatus()).toBe('live');
    expect(program.getTitle()).toBe('');
    expect(program.getImageUrl()).toBeUndefined();
    expect(program.getProgressPercent()).toBe(0);
    expect(program.isRecordable()).toBe(false);
    expect(metadata.getPeople()).toEqual([]);
    expect(metadata.getIconsStrings()).toEqual([]);
    // Subtracting absent times gives NaN, which the metadata turns into 0.
    expect(metadata.getMinutesDuration()).toBe(0);
    expect(metadata.getAirTimeString()).toBeUndefined();
  });
});

test('a broken programme does not cost its page', () => {
  // Missing roles make the conversion throw. The list has to drop just this programme and keep the
  // next one.
  const broken = makeSchedule({ program: { ...makeProgram(), programRole: undefined as never } });
  const programs = toProgramModels([broken, makeSchedule({ scheduleId: 701 })], 'sk');
  expect(programs.map((program) => program.getId())).toEqual([701]);
});

test('a group of showings answers for its first one', () => {
  // Only the first showing has the rating and flags that are checked below; the second one adds to
  // the count.
  const group = new ProgramSeriesModel([
    makeDetail({ parentalRating: 'P12', scheduleFlag: { live: true, hd: false } }),
    makeDetail({ id: 701 }),
  ]);
  expect(group.getId()).toBe(700);
  // A rating equal to the limit already blocks.
  expect(group.isBlocked(12)).toBe(true);
  expect(group.getMetaData().getNumberOfEpisodesString()).toBe('2');
  // Flags that are present but false, like `hd` here, are left out.
  expect(group.getMetaData().getIconsStrings()).toEqual(['live']);

  // An empty group has metadata too, so the questions below get neutral answers instead of an
  // error. The id is undefined, while the title and the icon are ''.
  const empty = new ProgramSeriesModel([]);
  expect(empty.getId()).toBeUndefined();
  expect(empty.getTitle()).toBe('');
  expect(empty.getIconUrl()).toBe('');
  expect(empty.isBlocked(12)).toBe(false);
  expect(empty.getMetaData().getParentalRatingString()).toBeUndefined();
});
