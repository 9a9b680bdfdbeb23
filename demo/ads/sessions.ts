/*
 * Plays the part of a service that puts advertisements into films. A stream description leads the
 * player to open a session, the session names a playlist and a tracking address, and tracking
 * lists the ads with the beacons to call. The playlist is served from the film's ordinary stream.
 * No session is stored: the film's id and the mark travel in the addresses.
 */
import type { Backend } from '../backend.ts';
import { handleStream } from '../media/index.ts';
import { type Answer, notFound, ok } from '../server/answer.ts';
import { Fields } from '../server/fields.ts';
import { describeMedia } from '../server/mediaCatalogue.ts';
import { readPathId } from '../server/query.ts';
import type { ApiRequest } from '../server/request.ts';
import type { PathValues } from '../server/routes.ts';
import { makeStreamMark } from '../server/streamMark.ts';

const EVENTS = ['impression', 'start', 'firstQuartile', 'midpoint', 'thirdQuartile', 'complete'];

interface Ad {
  id: string;
  title: string;
  startSeconds: number;
  seconds: number;
  /**
   * An ISO 8601 duration. An ad without it cannot be skipped and reports no "skip" event.
   */
  skipOffset?: string;
}

const ADS: readonly Ad[] = [
  { id: 'ad-1', title: 'Lakeside mineral water', startSeconds: 0, seconds: 15, skipOffset: 'PT5S' },
  { id: 'ad-2', title: 'Night trains to the sea', startSeconds: 300, seconds: 30 },
];

/** A film whose advertisements are put in for each viewer, as the player takes it. */
export function describeAdStream(backend: Backend, baseUrl: string, film: string): object {
  // Reading the film first means that an unknown one fails here, before any address is written.
  const id = readFilm(backend, film);
  return {
    url: `${baseUrl}/ads/v1/master/${id}/${makeStreamMark(backend.clock.now())}/master.m3u8`,
    mimeType: 'application/vnd.apple.mpegurl',
    ssai: { type: 'awsmediatailor', sessionUrl: `${baseUrl}/ads/v1/session/${id}`, adsParams: {} },
  };
}

/** Addresses are relative: the player knows the host under which it opened the session. */
export function openAdSession(
  backend: Backend,
  request: ApiRequest,
  { film = '' }: PathValues,
): Answer {
  new Fields(request.body).record('adsParams');
  const id = readFilm(backend, film);
  // One mark serves both addresses, so the playlist and its tracking belong together.
  const mark = makeStreamMark(backend.clock.now());
  return ok({
    manifestUrl: `/ads/v1/master/${id}/${mark}/master.m3u8`,
    trackingUrl: `/ads/v1/tracking/${id}/${mark}`,
  });
}

export function trackAds(
  backend: Backend,
  { baseUrl }: ApiRequest,
  { film = '', mark }: PathValues,
): Answer {
  // The mark goes back into an address and is encoded again for that; a missing one becomes an
  // empty part.
  const beacons = `${baseUrl}/ads/beacon/${readFilm(backend, film)}/${encodeURIComponent(mark ?? '')}`;
  // Each ad gets a break of its own, so the two ads make two breaks of one ad.
  return ok({ avails: ADS.map((ad) => ({ ads: [describeAd(ad, beacons)] })) });
}

function describeAd({ id, title, startSeconds, seconds, skipOffset }: Ad, beacons: string): object {
  // The first ad can be skipped and lists seven events, the second six. The copy leaves the shared
  // list as it is.
  const events = skipOffset ? [...EVENTS, 'skip'] : EVENTS;
  // "[REASON]" is sent as it stands: it is a placeholder for the player to fill in.
  const uri = `${beacons}/${id}/verificationNotExecuted?reason=[REASON]`;
  return {
    adId: id,
    adTitle: title,
    startTimeInSeconds: startSeconds,
    durationInSeconds: seconds,
    skipOffset,
    trackingEvents: events.map((eventType) => ({
      eventType,
      beaconUrls: [`${beacons}/${id}/${eventType}`],
    })),
    adVerifications: [{ trackingEvents: [{ event: 'verificationNotExecuted', uri }] }],
  };
}

/**
 * Gives the id as a number, and the addresses are built from that instead of the text that came
 * in.
 */
function readFilm({ catalogue }: Backend, text: string): number {
  const id = readPathId(text);
  if (!catalogue.film(id)) throw notFound(`film ${id}`);
  return id;
}

/** The film's own stream under the address of the session. Its lists name their parts relatively. */
export async function playAdStream(backend: Backend, request: ApiRequest): Promise<Answer> {
  // "/v1/master/7/abc/master.m3u8" becomes "/film/7/abc/master.m3u8". The media catalogue is
  // described for this new path too, not for the one asked for.
  const path = request.path.replace('/v1/master/', '/film/');
  const answer = await handleStream({
    path,
    query: new URLSearchParams(request.query.raw),
    baseUrl: request.baseUrl,
    now: backend.clock.now(),
    catalogue: describeMedia(backend.catalogue, path),
  });
  return answer ?? { status: 404 };
}
