import type { KitSource } from '../data/kit/sections.ts';
import { findTerms } from '../data/kit/terms.ts';
import { makeStreamMark } from '../server/streamMark.ts';

const digitsOf = (id: string) => /\d+/.exec(id)?.[0] ?? '';

function findBroadcast({ catalogue, now }: KitSource, id: string, isStartOver: boolean) {
  const programme = catalogue.programme(Number(id));
  if (!programme || programme.start > now) return undefined;
  const isOnAir = programme.end > now && !isStartOver;
  return isOnAir ? `live/${programme.channelId}` : `archive/${id}`;
}

function findPath(source: KitSource, type: string, id: string, isStartOver: boolean) {
  switch (type) {
    case 'channel':
    case 'live_event':
      return `live/${digitsOf(id)}`;
    case 'broadcast':
      return findBroadcast(source, id, isStartOver);
    case 'clip':
    case 'trailer':
      return `trailer/${digitsOf(id)}`;
    default:
      return source.catalogue.film(Number(id)) && `film/${id}`;
  }
}

export interface StreamWish {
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
      }
    : undefined;
}
