import '@/platform/testing';
import { FakeDriver, type FakeStream } from './drivers/fake/fakeDriver';
import { Player } from './player';
import type { PlayerOptions } from './playerInstance';
import type { CreateAdsManager } from './streamAds';
import type { PlayerEventName } from './types';

const EVENTS: PlayerEventName[] = [
  'loadedmetadata',
  'timeupdate',
  'play',
  'pause',
  'playing',
  'seeking',
  'seeked',
  'seekingoutofdvr',
  'ended',
  'error',
  'adbreakstarted',
  'adbreakended',
  'adtracking',
];

/** A player on an engine without video, with a log of its events. */
export function setUpPlayer(
  findStream: (url: string) => FakeStream | Promise<FakeStream>,
  options: PlayerOptions,
  adsManagers: CreateAdsManager[] = [],
) {
  const drivers: FakeDriver[] = [];
  const player = new Player(
    {
      createDriver: (report) => {
        const driver = new FakeDriver(findStream, report);
        drivers.push(driver);
        return driver;
      },
      adsManagers,
    },
    options,
  );
  const log: [PlayerEventName, unknown][] = [];
  for (const name of EVENTS) player.addEventListener(name, (event) => log.push([name, event]));
  player.initializePlayer();
  const driver = drivers[0] as FakeDriver;
  const named = (name: PlayerEventName) =>
    log.filter(([one]) => one === name).map(([, event]) => event);
  return { player, driver, drivers, log, named };
}

/** With fake timers: lets answers that come "in the next turn" arrive, while playback stands still. */
export const settle = () => jest.advanceTimersByTimeAsync(1);
