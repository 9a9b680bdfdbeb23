import { MINUTE } from '@/base/time/units';
import type {
  MovieRecord,
  ProgramDetail,
  RecordingRecord,
  ScheduleProgram,
  ScheduleRecord,
  SeriesRecord,
} from '../records/catalogue';

/** 5 March 2024, 20:00 to 21:30 in UTC. */
export const START = Date.UTC(2024, 2, 5, 20);
export const END = START + 90 * MINUTE;

export const makeProgram = (changes: Partial<ScheduleProgram> = {}): ScheduleProgram => ({
  programId: 70,
  title: 'Harbour',
  originalTitle: 'The Harbour',
  episodeTitle: 'Low Tide',
  description: 'A boat is missing.',
  images: ['https://i.test/VERT/1.jpg', 'https://i.test/1.jpg'],
  programFlag: { series: true },
  programCategory: { desc: 'Drama' },
  programValue: { parentalRating: 'P12', seriesId: 9, episodeId: 5, ao: false, creationYear: 2021 },
  programRole: { actors: [{ fullName: 'Ana Doe' }], directors: [{ fullName: 'Bo Ray' }] },
  ...changes,
});

export const makeSchedule = (changes: Partial<ScheduleRecord> = {}): ScheduleRecord => ({
  scheduleId: 700,
  startTimeUTC: new Date(START).toISOString(),
  endTimeUTC: new Date(END).toISOString(),
  scheduleFlag: { live: true, hd: false },
  channel: { id: 7, name: 'One' },
  program: makeProgram(),
  ...changes,
});

export const makeDetail = (changes: Partial<ProgramDetail> = {}): ProgramDetail => ({
  id: 700,
  programId: 70,
  name: 'Harbour',
  start: START,
  end: END,
  channelId: 7,
  channelname: 'One',
  ...changes,
});

export const makeRecording = (changes: Partial<RecordingRecord> = {}): RecordingRecord => ({
  id: 1,
  programId: 70,
  platform: 'go',
  type: 'SERIES',
  status: 'done',
  title: 'Harbour',
  channelId: 7,
  channelName: 'One',
  startTime: START,
  endTime: END,
  schedule: {
    scheduleId: 700,
    startTime: new Date(START).toISOString(),
    program: makeProgram(),
  },
  ...changes,
});

export const makeMovie = (changes: Partial<MovieRecord> = {}): MovieRecord => ({
  id: 40,
  titles: [
    { locale: 'sk', value: 'Prístav' },
    { locale: 'cs', value: 'Přístav' },
  ],
  titleOriginal: 'Harbour',
  duration: 5400,
  ...changes,
});

export const makeSeries = (changes: Partial<SeriesRecord> = {}): SeriesRecord => ({
  id: 90,
  titles: [{ locale: 'sk', value: 'Prístavy' }],
  images: [{ type: 'PREVIEW', path: 'https://i.test/series.jpg' }],
  seasons: [
    { id: 91, seasonNumber: 1, titles: [{ locale: 'sk', value: 'Prvá' }] },
    { id: 92, seasonNumber: 10, titles: [] },
  ],
  ...changes,
});
