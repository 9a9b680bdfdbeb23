/*
 * Opens the streams that the development page can play, by asking a demo back end for them. Each
 * entry of the table is a function, so nothing is fetched until a stream is chosen. Programmes and
 * films share one sign-in: the first request starts it and later ones reuse its token. The film
 * with an ad session is fetched on its own, without that token.
 */
import { BUILD_SETTINGS } from '@/base/constants/buildSettings';
import { MINUTE, SECOND } from '@/base/time/units';
import { DEMO_BACK_END } from '@/platform/demoBackEnd';
import { ISourceTimelineEventType } from '../core/constants';
import type { PlayerSource } from '../core/types';

const ACCOUNT = { loginOrNickname: 'viewer', password: 'viewer-pass' };
const DEVICE = {
  dsid: 'player-page',
  deviceName: 'Player page',
  deviceType: 'OTT_LINUX',
  osVersion: '1',
  appVersion: '1',
  language: 'en',
};
const CHANNEL = 1;
const FILM = 1001;

interface Schedule {
  scheduleId: number;
  startTimeUTC: string;
  endTimeUTC: string;
  program: { title: string };
}

/**
 * The times are of two kinds: `startPosition` is a place in the stream, while `programRange` holds
 * instants in milliseconds since the epoch.
 */
export interface DemoStream {
  source: PlayerSource;
  startPosition?: number;
  programRange?: { start: number; end: number };
}

/**
 * Holds the promise and not the token, so requests that come while the sign-in is under way share
 * it instead of starting another.
 */
let session: Promise<string> | undefined;

async function ask<Answer>(path: string, init?: RequestInit): Promise<Answer> {
  const response = await fetch(BUILD_SETTINGS.tolvaUri + path, init);
  const answer = await response.json();
  // Success is read from the answer's own flag. The HTTP status only fills in when the answer
  // brings no message.
  if (!answer.success) throw new Error(answer.errorMessage ?? `HTTP ${response.status}`);
  return answer;
}

const withToken = (token: string) => ({
  Authorization: `Bearer ${token}`,
  'Content-Type': 'application/json',
});

async function signIn(): Promise<string> {
  type Answer = { token: { accessToken: string } };
  const init = `/v2/auth/init?${new URLSearchParams(DEVICE)}`;
  // The first call goes without a token and gives one for the device. The login must follow it,
  // since it sends that token, and gets the one that is returned.
  const { token: device } = await ask<Answer>(init, { method: 'POST' });
  const { token } = await ask<Answer>('/v2/auth/login', {
    method: 'POST',
    headers: withToken(device.accessToken),
    body: JSON.stringify(ACCOUNT),
  });
  return token.accessToken;
}

async function get<Answer>(path: string, query: Record<string, string | number>): Promise<Answer> {
  session ??= signIn();
  // `URLSearchParams` takes pairs of strings, so numbers such as an id are turned into text first.
  const parameters = new URLSearchParams(
    Object.entries(query).map(([key, value]) => [key, String(value)]),
  );
  return ask<Answer>(`${path}?${parameters}`, { headers: withToken(await session) });
}

async function getUrl(service: 'LIVE' | 'ARCHIVE' | 'VOD', id: number): Promise<string> {
  const device = { name: DEVICE.deviceName, devtype: DEVICE.deviceType };
  const query = { service, id, ...device, ecid: '', drm: 'verimatrix', startTime: 0 };
  return (await get<{ url: string }>('/v2/television/stream-url', query)).url;
}

/**
 * Takes a channel, for the programme it has on air, or one schedule by its own id.
 */
async function getSchedule(query: { channelId: number } | { scheduleId: number }) {
  const detail = { ...query, lang: 'EN' };
  return (await get<{ schedule: Schedule }>('/v2/television/detail', detail)).schedule;
}

async function openProgramme(service: 'LIVE' | 'ARCHIVE', back = 0): Promise<DemoStream> {
  const onAir = await getSchedule({ channelId: CHANNEL });
  // `back` counts ids and not time: with schedule 500 on air, a `back` of 1 asks for 499. This
  // needs ids that follow one another. With 0 the programme on air is used and no second request
  // is made.
  const schedule = back ? await getSchedule({ scheduleId: onAir.scheduleId - back }) : onAir;
  const programRange = {
    start: Date.parse(schedule.startTimeUTC),
    end: Date.parse(schedule.endTimeUTC),
  };
  // LIVE is addressed by the channel, ARCHIVE by the schedule, even while that programme is still
  // on air.
  const url = await getUrl(service, service === 'LIVE' ? CHANNEL : schedule.scheduleId);
  const metadata = {
    title: schedule.program.title,
    programStart: programRange.start,
    programEnd: programRange.end,
  };
  return { source: { url, metadata }, programRange };
}

async function openFilm(title: string): Promise<DemoStream> {
  return { source: { url: await getUrl('VOD', FILM), metadata: { title } } };
}

/**
 * With a start of 20 s the advertisement ends at 30 s and its skip offset is 25 s: a place in the
 * stream, not a length from the advertisement's start.
 */
const ad = (name: string, start: number) => ({
  type: ISourceTimelineEventType.ADVERTISEMENT,
  name,
  start,
  end: start + 10 * SECOND,
  skipOffset: start + 5 * SECOND,
});

/** One of each kind that the demo back end sends. */
export const DEMO_STREAMS: Record<string, () => Promise<DemoStream>> = {
  Live: () => openProgramme('LIVE'),
  'On air from its start': () => openProgramme('ARCHIVE'),
  'Archive at 5:00': async () => ({
    ...(await openProgramme('ARCHIVE', 1)),
    startPosition: 5 * MINUTE,
  }),
  Film: () => openFilm('Film'),
  'Film at 2:00': async () => ({ ...(await openFilm('Film, later')), startPosition: 2 * MINUTE }),
  'Film with ads': async () => {
    const { source } = await openFilm('Film with ads');
    return {
      source: { ...source, timeline: [ad('First', 20 * SECOND), ad('Second', 5 * MINUTE)] },
    };
  },
  'Film with an ad session': async () => {
    const answer = await fetch(`${DEMO_BACK_END}/kit/adStreams/${FILM}`);
    return { source: { ...(await answer.json()), metadata: { title: 'Film with an ad session' } } };
  },
  Missing: async () => {
    const { source } = await openFilm('Missing');
    // Turns `/1001/` in the film's address into `/1/`. An address without that part would come
    // through unchanged.
    return { source: { ...source, url: source.url.replace(`/${FILM}/`, '/1/') } };
  },
};
