// A first look at the data layer: signs in at the demo back end and prints what a viewer would see.
import { DemoBackEnd, signIn } from '@/data/testing/demoApi';
import { MemoryStorage } from '@/data/testing/memoryStorage';

const HOUR = 60 * 60 * 1000;
const account = process.argv[2] ?? 'viewer';

const formatTime = (moment: number) =>
  new Date(moment).toLocaleTimeString('en-GB', { hour: '2-digit', minute: '2-digit' });
const title = (text: string) => console.info(`\n${text}`);

const demo = await DemoBackEnd.start('default');
const { api } = demo.makeApi();
try {
  await signIn(api, account);
  await api.fetchTolvaConfig();
  await api.setup(new MemoryStorage());

  title(`On now, for "${account}"`);
  const { items } = await api.fetchChannels({ list: 'LIVE', limit: 8, offset: 0 }, true);
  for (const program of items) {
    const { start, end, channelname } = program.data;
    console.info(
      `  ${channelname.padEnd(10)} ${formatTime(start)} to ${formatTime(end)}  ${program.getTitle()}`,
    );
  }

  title('Guide of the first channel of the list');
  // The facade asks for a window two hours later than the one it is given.
  const from = Date.now() - 2 * HOUR;
  const guide = await api.fetchEpg({
    list: 'live',
    limit: 1,
    offset: 0,
    from,
    to: from + 2 * HOUR,
  });
  for (const program of guide.items[0]?.programs ?? []) {
    console.info(`  ${formatTime(program.data.start)}  ${program.getTitle()}`);
  }

  title('Recordings');
  const recordings = await api.fetchAllRecordings({ platform: 'go,iptv' });
  for (const item of recordings.items) {
    console.info(`  ${item.getTitle() || item.data?.title}`);
  }

  title('A film');
  const film = await api.fetchMovie(1001);
  const details = film.getMetaData();
  console.info(
    `  ${film.getTitle()} (${details.getReleaseYearString()}), ${details.getMinutesDuration()} min`,
  );
} finally {
  await api.cache?.close();
  await demo.stop();
}
