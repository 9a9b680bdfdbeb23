import { StyleSheet } from 'react-native';
import { createStore } from 'zustand';
import { APP_CONSTANTS } from '@/base/constants';
import { MINUTE } from '@/base/time/units';
import {
  Column,
  type GallerySection,
  LONG_TEXT,
  PICTURE,
  Row,
  Screen,
} from '@/kit/gallerySamples/frames';
import { ProgramModel } from '@/models/items';
import type { ProgramDetail } from '@/models/records/catalogue';
import type { ChannelItem } from '@/models/records/television';
import { ChannelsServiceContext, type ChannelsServiceValue } from '@/state/contexts';
import { createAppStore, StoreContext } from '@/state/store';
import { NowOnTvList } from './NowOnTvList';
import { ProgramList } from './ProgramList';

const CHANNEL_COUNT = 60;
const HIGHLIGHTED = 30;
const NAMES = ['Správy', LONG_TEXT, 'Polárna noc', 'Nočný film'];
const CATEGORIES = ['Spravodajstvo', 'Dokument', ''];

const ADULT_CHANNEL = 4;
const OLDER_CHANNEL = 5;
const SILENT_CHANNEL = 6;

const started = Date.now() - 20 * MINUTE;

const makeProgram = (channelId: number, start: number, length: number): ProgramDetail => ({
  id: start - started + channelId,
  programId: channelId,
  name: NAMES[channelId % NAMES.length] ?? '',
  category: CATEGORIES[channelId % CATEGORIES.length],
  start,
  end: start + length,
  channelId,
  channelname: `Stanica ${channelId}`,
  channelLogoUrl: PICTURE,
  parentalRating: channelId === OLDER_CHANNEL ? 'P18' : 'P12',
  ao: channelId === ADULT_CHANNEL,
});

function makeChannel(index: number): ChannelItem {
  const channelId = index + 1;
  const channel = { channelId, name: `Stanica ${channelId}`, logoUrl: PICTURE, hasArchive: true };
  if (channelId === SILENT_CHANNEL) return { channel };
  const length = (30 + 10 * channelId) * MINUTE;
  return {
    channel,
    live: makeProgram(channelId, started, length),
    next: makeProgram(channelId, started + length, length),
  };
}

const CHANNELS = Array.from({ length: CHANNEL_COUNT }, (_, index) => makeChannel(index));
const PROGRAMS = CHANNELS.flatMap(({ live }) => (live ? [new ProgramModel(live)] : []));

const store = createAppStore({
  parentalLockConfig: {
    ...APP_CONSTANTS.DEFAULT_PARENTAL_CONTROL_SETTINGS,
    enabled: true,
    lockAdultContent: true,
    rating: 15,
  },
});

/** A service that holds what it is given and asks nobody. */
const hold = (values: Partial<ChannelsServiceValue>) =>
  createStore<ChannelsServiceValue>()(
    () =>
      ({
        channels: CHANNELS,
        channelsAreLoading: false,
        getChannels: async () => [],
        ...values,
      }) as unknown as ChannelsServiceValue,
  );

const SERVICES = [
  hold({}),
  hold({ channels: [], channelsAreLoading: true }),
  hold({ channels: [] }),
];

const styles = StyleSheet.create({ list: { width: '100%' } });

export const liveListSections: GallerySection[] = [
  {
    title: 'Now on TV',
    keywords: 'live channels list item mini guide now on tv list',
    render: () => (
      <StoreContext value={store}>
        <Row>
          {SERVICES.map((service) => (
            <Screen key={SERVICES.indexOf(service)} isWide>
              <ChannelsServiceContext value={service}>
                <NowOnTvList highlightedItemId={HIGHLIGHTED} />
              </ChannelsServiceContext>
            </Screen>
          ))}
          <Screen>
            <ChannelsServiceContext value={SERVICES[0] as (typeof SERVICES)[number]}>
              <NowOnTvList genreDataHide />
            </ChannelsServiceContext>
          </Screen>
        </Row>
      </StoreContext>
    ),
  },
  {
    title: 'Programme list',
    keywords: 'program item live guide preview',
    render: () => (
      <StoreContext value={store}>
        <Column>
          <ProgramList style={styles.list} items={PROGRAMS.slice(0, 6)} isLoading />
          <ProgramList />
        </Column>
      </StoreContext>
    ),
  },
];
