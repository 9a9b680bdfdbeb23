import type { Programme, RecordingSeed } from '../data/types.ts';
import { badRequest } from '../server/answer.ts';
import type { Call, Endpoints } from './call.ts';
import { toMovieRecord } from './records/film.ts';
import { toScheduleRecord } from './records/programme.ts';
import { toRecordingRecord } from './records/recording.ts';

export const SEARCH_ENDPOINTS: Endpoints = { 'GET /v2/search': search };

const CONTAINS = /^"\*(.*)\*"$/s;
const EXACT = /^"(.*)"$/s;

function search(call: Call): object {
  const { backend, request, now } = call;
  const { catalogue } = backend;
  const scope = request.query.requiredChoice('scope', ['ALL', 'CAST']);
  const query = request.query.required('query');
  const text = (scope === 'ALL' ? CONTAINS : EXACT).exec(query)?.[1];
  if (text === undefined)
    throw badRequest(`"query" must have the form ${scope === 'ALL' ? '"*text*"' : '"Name"'}`);
  if (text.trim() === '') return { schedules: [], movies: [], recordings: [] };

  if (scope === 'CAST') {
    const isIn = ({ actors, directors }: Programme) =>
      actors.includes(text) || directors.includes(text);
    const films = catalogue.searchFilmsByPerson(text);
    return describe(call, catalogue.searchProgrammesByPerson(text, now), films, isIn);
  }
  const wanted = fold(text);
  const isIn = ({ title }: Programme) =>
    Object.values(title).some((one) => fold(one).includes(wanted));
  return describe(call, catalogue.searchProgrammes(text, now), catalogue.searchFilms(text), isIn);
}

function describe(
  { backend, viewer, now, form }: Call,
  programmes: readonly Programme[],
  films: Parameters<typeof toMovieRecord>[0][],
  isFound: (programme: Programme) => boolean,
): object {
  const { catalogue } = backend;
  const isRecorded = ({ scheduleId }: RecordingSeed) => {
    const programme = catalogue.programme(scheduleId);
    return programme !== undefined && isFound(programme);
  };
  return {
    schedules: programmes.flatMap((programme) => {
      const channel = catalogue.channel(programme.channelId);
      return channel ? [toScheduleRecord(programme, channel, form)] : [];
    }),
    movies: films.map((film) => toMovieRecord(film, form)),
    recordings: viewer.recordings
      .filter(isRecorded)
      .flatMap((recording) => toRecordingRecord(recording, catalogue, now, form) ?? []),
  };
}

/** Case and accents do not count. */
function fold(text: string): string {
  return text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}
