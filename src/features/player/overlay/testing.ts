/*
 * Builds a `Player` on a fake driver, loads it without autoplay and returns it with the first
 * driver that it created.
 */
import { FakeDriver, type FakeStream } from '@/player/core/drivers/fake/fakeDriver';
import { Player } from '@/player/core/player';

/** A player with a loaded stream but no picture, for tests. */
export async function makePlayer(stream: FakeStream = {}) {
  const length = 600_000;
  const drivers: FakeDriver[] = [];
  const player = new Player(
    {
      adsManagers: [],
      createDriver(report) {
        // `stream` is spread last, so its fields replace the default duration and seekable range.
        const find = () => ({ duration: length, seekable: { start: 0, end: length }, ...stream });
        const driver = new FakeDriver(find, report);
        drivers.push(driver);
        return driver;
      },
    },
    { source: { url: 'stream' }, autoPlay: false },
  );
  player.initializePlayer();
  await player.load();
  return { player, driver: drivers[0] as FakeDriver };
}
