/*
 * Answers one search request with programmes, films and the viewer's own recordings. The text is
 * first taken out of its quotes, then the scope leads to a search by title or by person. Both hand
 * `describe` two lists from the catalogue and a test, `isFound`. The test is needed because
 * recordings come from the viewer: they are walked one by one and judged by the programme behind
 * them.
 */
import type { Film, Programme, RecordingSeed } from '../data/types.ts';
import { containsText, plain } from '../data/words.ts';
import { badRequest } from '../server/answer.ts';
import type { Call, Endpoints } from './call.ts';
import { toMovieRecord } from './records/film.ts';
import { toScheduleRecord } from './records/programme.ts';
import { toRecordingRecord } from './records/recording.ts';
import type { RecordingRecord } from './records/types.ts';

export const SEARCH_ENDPOINTS: Endpoints = { 'GET /v2/search': search };

/**
 * Greedy, so the text runs to the last `*"`: `"*a"b*"` yields `a"b`. The `s` flag lets it span
 * line breaks.
 */
const CONTAINS = /^"\*(.*)\*"$/s;
const EXACT = /^"(.*)"$/s;

function search(call: Call): object {
  const { query } = call.request;
  const scope = query.requiredChoice('scope', ['ALL', 'CAST']);
  const quoted = (scope === 'ALL' ? CONTAINS : EXACT).exec(query.required('query'))?.[1];
  if (quoted === undefined) {
    throw badRequest(`"query" must have the form ${scope === 'ALL' ? '"*text*"' : '"Name"'}`);
  }
  // As in a filter; a client that does not escape its quotes is understood too.
  const text = quoted.replace(/\\(["\\])/g, '$1');
  // Both patterns accept an empty middle, as in `"**"`, so blank text gets this far and is
  // answered with empty lists, without a search.
  if (text.trim() === '') return { schedules: [], movies: [], recordings: [] };
  return scope === 'ALL' ? searchTitles(call, text) : searchPeople(call, text);
}

function searchTitles(call: Call, text: string): object {
  const { catalogue } = call.backend;
  const wanted = plain(text);
  return describe(call, {
    programmes: catalogue.searchProgrammes(text, call.now),
    films: catalogue.searchFilms(text),
    isFound: ({ title, originalTitle }) => containsText(title, originalTitle, wanted),
  });
}

function searchPeople(call: Call, name: string): object {
  const { catalogue } = call.backend;
  return describe(call, {
    programmes: catalogue.searchProgrammesByPerson(name, call.now),
    films: catalogue.searchFilmsByPerson(name),
    isFound: ({ actors, directors }) => actors.includes(name) || directors.includes(name),
  });
}

interface Results {
  programmes: readonly Programme[];
  films: readonly Film[];
  /** Whether a recorded programme belongs to the results. */
  isFound(programme: Programme): boolean;
}

function describe(call: Call, { programmes, films, isFound }: Results): object {
  const { backend, form } = call;
  return {
    schedules: programmes.flatMap((programme) => {
      // A programme whose channel the catalogue does not know is left out of the answer.
      const channel = backend.catalogue.channel(programme.channelId);
      return channel ? [toScheduleRecord(programme, channel, form)] : [];
    }),
    movies: films.map((film) => toMovieRecord(film, form)),
    recordings: findRecordings(call, isFound),
  };
}

/** One recording of each title, the latest that can be played, on all the platforms that hold it. */
function findRecordings(
  { backend, viewer, now, form }: Call,
  isFound: Results['isFound'],
): RecordingRecord[] {
  const { catalogue } = backend;
  // Keyed by the series where there is one, so all its episodes compete as one title; otherwise by
  // the English title.
  const chosen = new Map<number | string, Programme>();
  const found: RecordingSeed[] = [];
  for (const recording of viewer.recordings) {
    const programme = catalogue.programme(recording.scheduleId);
    if (!programme || !isFound(programme)) continue;
    found.push(recording);
    const title = programme.seriesId ?? programme.title.en;
    const rival = chosen.get(title);
    if (!rival || isBetter(programme, rival, now)) chosen.set(title, programme);
  }
  // From the winners back to the recordings: several may share a `programId`, and filtering by it
  // keeps those together, while the losing episodes of a title drop out.
  const programIds = new Set([...chosen.values()].map(({ programId }) => programId));
  return found
    .filter(({ programId }) => programIds.has(programId))
    .flatMap((recording) => toRecordingRecord(recording, catalogue, now, form) ?? []);
}

/**
 * A finished programme beats an unfinished one; of two finished ones the later start wins, of two
 * unfinished ones the earlier. With `now` at 100, 50–60 beats both 10–20 and 90–120, and 90–120
 * beats 130–150. Equal starts give false, so the one met first stays.
 */
function isBetter(programme: Programme, rival: Programme, now: number): boolean {
  const isDone = programme.end <= now;
  if (isDone !== rival.end <= now) return isDone;
  return isDone ? programme.start > rival.start : programme.start < rival.start;
}
