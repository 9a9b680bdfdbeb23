/*
 * Chooses the stream for an asset and builds its address. `openStream` asks the terms of a film
 * for a refusal first, then has `findPath` turn type and id into a path, and adds a mark made from
 * the current time. Callers must tell three results apart: an object with `url`, one with only
 * `refusal`, and undefined.
 */
import { SECOND } from '../data/durations.ts';
import { EVENT_WITHOUT_WINDOW, type KitSource } from '../data/kit/sections.ts';
import { findTerms } from '../data/kit/terms.ts';
import { makeStreamMark } from '../server/streamMark.ts';

const CREDITS = 40 * SECOND;

const digitsOf = (id: string) => /\d+/.exec(id)?.[0] ?? '';

function findBroadcast({ catalogue, now }: KitSource, id: string, isStartOver: boolean) {
  const programme = catalogue.programme(Number(id));
  // A programme that hasn't begun is treated like an unknown one.
  if (!programme || programme.start > now) return undefined;
  // While it runs, a programme is played from its channel's live stream, unless the viewer starts
  // over. At the very moment of its end it already comes from the archive.
  const isOnAir = programme.end > now && !isStartOver;
  return isOnAir ? `live/${programme.channelId}` : `archive/${id}`;
}

function findPath(source: KitSource, type: string, id: string, isStartOver: boolean) {
  switch (type) {
    case 'channel':
      return `live/${digitsOf(id)}`;
    case 'live_event':
      return `${id === EVENT_WITHOUT_WINDOW ? 'event' : 'live'}/${digitsOf(id)}`;
    case 'broadcast':
      return findBroadcast(source, id, isStartOver);
    case 'clip':
    case 'trailer':
      return `trailer/${digitsOf(id)}`;
    default:
      // Films and episodes both end up here; an id that the catalogue doesn't know gives no path
      // and so no stream.
      return source.catalogue.film(Number(id)) && `film/${id}`;
  }
}

/** Episodes end with their credits, during which the next one is offered. */
function makeTimeline({ catalogue }: KitSource, type: string, id: string) {
  const seconds = type === 'episode' ? catalogue.film(Number(id))?.duration : undefined;
  if (!seconds) return undefined;
  // An episode of 1500 seconds has its credits from second 1460 to 1500.
  const end = seconds * SECOND;
  return [{ type: 'credits', start: end - CREDITS, end }];
}

interface StreamWish {
  type: string;
  id: string;
  isStartOver: boolean;
}

/** The stream, the reason why there is none, or nothing for what can't be played. */
export function openStream(source: KitSource, { type, id, isStartOver }: StreamWish) {
  const refusal = type === 'movie' ? findTerms(Number(id))?.refusal : undefined;
  if (refusal) return { refusal };
  const path = findPath(source, type, id, isStartOver);
  const mark = makeStreamMark(source.now);
  return path
    ? {
        url: `${source.baseUrl}/streams/${path}/${mark}/master.m3u8`,
        mimeType: 'application/vnd.apple.mpegurl',
        timeline: makeTimeline(source, type, id),
      }
    : undefined;
}
