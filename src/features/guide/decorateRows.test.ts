/*
 * Checks the row decorator's two promises: that rows are reused while the marks stay the same, and
 * that rows without programmes are dropped. The programme of each test row has the id of its
 * channel.
 */
import '@/platform/testing';
import { APP_CONSTANTS } from '@/base/constants';
import { ProgramModel } from '@/models/items';
import { makeDetail } from '@/models/testing/records';
import { createRowDecorator, type RowMarks } from './decorateRows';

const makeRow = (channelId: number, ao = false) => ({
  channel: { channelId, name: `Channel ${channelId}`, hasArchive: true },
  programs: [new ProgramModel(makeDetail({ id: channelId, channelId, ao }))],
});

const MARKS: RowMarks = {
  recordingIds: [],
  reminders: {},
  parentalLock: { ...APP_CONSTANTS.DEFAULT_PARENTAL_CONTROL_SETTINGS, hideAdultChannels: true },
  sessionConfig: undefined,
  categories: [],
};

test('a further page and a drawing without news leave the drawn rows alone', () => {
  const decorate = createRowDecorator();
  const rows = [makeRow(1), makeRow(2)];
  const first = decorate(rows, MARKS);
  // The spread makes a new object with the same values; marks are compared field by field, so the
  // first row must come back as the very same object.
  const more = decorate([...rows, makeRow(3)], { ...MARKS });
  expect(more).toHaveLength(3);
  expect(more[0]).toBe(first[0]);
  const reminded = decorate(rows, { ...MARKS, reminders: { 1: {} } });
  expect(reminded.map(({ programs }) => programs[0]?.data.iconsAsString)).toEqual([['alarm'], []]);
});

test('a channel with nothing to show is left out until the PIN was entered', () => {
  const decorate = createRowDecorator();
  const rows = [makeRow(1), makeRow(8, true)];
  expect(decorate(rows, MARKS)).toHaveLength(1);
  const parentalLock = { ...MARKS.parentalLock, unlocked: true };
  // Unlocking changes the marks, so the adult row is decorated again and keeps its programme this
  // time.
  expect(decorate(rows, { ...MARKS, parentalLock })).toHaveLength(2);
});
