/*
 * Makes a player whose driver needs no video surface and works from a description of the stream.
 * That description is derived from the address alone.
 */
import { HOUR, MINUTE } from '@/base/time/units';
import { ADS_MANAGERS } from '../ads/adsManagers';
import { TrackKind, TrackType } from '../core/constants';
import { FakeDriver, type FakeStream } from '../core/drivers/fake/fakeDriver';
import { NativePlayer } from '../core/nativePlayer';

const makeTrack = (type: TrackType, language: string, selected = false) => ({
  id: `${type}-${language}`,
  label: language.toUpperCase(),
  language,
  kind: TrackKind.Main,
  type,
  selected,
});

function findStream(url: string): FakeStream {
  // An address with `/film/` lasts 10 minutes, any other an hour.
  const length = url.includes('/film/') ? 10 * MINUTE : HOUR;
  const live = url.includes('/live/');
  // A live stream can be sought from 0 to 2 minutes, and its place 0 is the instant 2 minutes ago,
  // so the end of the range is the present at the time of this call.
  return {
    tracks: {
      audio: [makeTrack(TrackType.Audio, 'sk', true), makeTrack(TrackType.Audio, 'en')],
      text: [makeTrack(TrackType.Text, 'sk'), makeTrack(TrackType.Text, 'cs')],
      video: [],
    },
    live,
    duration: length,
    seekable: { start: 0, end: live ? 2 * MINUTE : length },
    zeroInstant: live ? Date.now() - 2 * MINUTE : undefined,
  };
}

/** Plays every address by the clock, without a picture. */
export const fakeEngine = new NativePlayer('fake', {
  adsManagers: ADS_MANAGERS,
  createDriver: (_surface, report) => new FakeDriver(findStream, report),
});
