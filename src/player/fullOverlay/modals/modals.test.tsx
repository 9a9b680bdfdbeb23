import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import '@/platform/testing';
import { HOUR, MINUTE } from '@/base/time/units';
import type { Asset } from '@/kit/guards/asset';
import type { Broadcast } from '@/kit/guards/broadcast';
import type { Channel } from '@/kit/guards/channel';
import type { Episode } from '@/kit/guards/episode';
import { hasGlyph } from '@/kit/runtime/iconFonts';
import { createPage, KitHost } from '@/kit/testing/KitHost';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PlayerEpgData, PlayerSeriesData } from '../../data/types';
import {
  closeModal,
  type ModalType,
  modalType,
  openModal,
  type PlayerUIContextValue,
  usePlayerUIContext,
} from '../../overlayState/overlayState';
import { PlayerUIContextProvider } from '../../overlayState/PlayerUIContainer';
import { ChannelsModal } from './ChannelsModal';
import { EpisodesModal } from './EpisodesModal';
import { RelatedModal } from './RelatedModal';
import { usePlayerModalViewModel } from './usePlayerModalViewModel';

const NOW = Date.UTC(2026, 5, 1, 20);
// Drawn at once from then on.
beforeAll(() => hasGlyph('materialIcons', 'lock'));
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

let overlay: PlayerUIContextValue;
function Reader() {
  overlay = usePlayerUIContext() as PlayerUIContextValue;
  return null;
}

function draw(type: ModalType, content: ReactNode) {
  const played: unknown[] = [];
  const page = createPage();
  Object.assign(page.navigation, { setParams: (params: unknown) => played.push(params) });
  render(
    <KitHost page={page}>
      <PlayerUIContextProvider>
        <Reader />
        {content}
      </PlayerUIContextProvider>
    </KitHost>,
  );
  act(() => overlay.dispatch(openModal(type)));
  return { played, isOpen: () => overlay.state[type].isOpen };
}

const whole = (asset: unknown) => ({ asset, assetId: null, assetType: null });

const episode = (seasonNumber: number, episodeNumber: number) =>
  ({
    id: `${seasonNumber}-${episodeNumber}`,
    type: 'episode',
    title: `Part ${episodeNumber}`,
    duration: 2700,
    seasonNumber,
    episodeNumber,
  }) as Episode;
const SEASONS = [1, 2].map((season) => ({
  name: `Season ${season}`,
  episodes: [episode(season, 1), episode(season, 2)],
  isCurrent: season === 2,
}));

test('episodes: another one plays, the playing one stays; the season can be changed', () => {
  const seriesData: PlayerSeriesData = { seasons: SEASONS, currentEpisode: episode(2, 1) };
  const player = { currentTime: 30, seekableRange: { start: 0, end: 120 } } as PlayerInstance;
  const { played, isOpen } = draw(
    modalType.episodes,
    <EpisodesModal seriesData={seriesData} playerInstance={player} />,
  );
  expect(screen.getAllByText('00:45:00')).toHaveLength(2);
  fireEvent.press(screen.getByText('1. Part 1'));
  expect([played, isOpen()]).toEqual([[], true]);

  fireEvent.press(screen.getByText('Season 2'));
  fireEvent.press(screen.getByText('Season 1'));
  fireEvent.press(screen.getByText('1. Part 1'));
  expect([played, isOpen()]).toEqual([[whole(SEASONS[0]?.episodes[0])], false]);
});

test('one season needs no choice, and begins with its first episode whichever plays', () => {
  const seriesData = { seasons: SEASONS.slice(1), currentEpisode: episode(2, 2) };
  draw(modalType.episodes, <EpisodesModal seriesData={seriesData} />);
  expect(screen.getByText('1. Part 1')).toBeTruthy();
  expect(screen.queryByText('Season 2')).toBeNull();
});

const programme = (channelId: string, name: string, start: number) =>
  ({
    id: name,
    type: 'epg',
    title: name,
    channelId,
    start,
    end: start + HOUR,
  }) as Broadcast;

/** The list is 5 minutes old: the programmes on air have changed since. */
const EPG: PlayerEpgData = {
  channels: ['one', 'two', 'three'].map((id, index) => {
    const programs = [programme(id, `${id} before`, NOW - 61 * MINUTE)];
    if (id !== 'three') programs.push(programme(id, `${id} now`, NOW - MINUTE));
    return {
      channel: { id, type: 'channel', number: index + 1, programs } as Channel,
      isCurrentlyPlaying: id === 'one',
      currentProgram: programs[0],
      allowsRestart: true,
    };
  }),
};

test('channels: those with something on air, also when that began after the list was made', () => {
  const { played, isOpen } = draw(modalType.channels, <ChannelsModal epgData={EPG} />);
  expect(screen.getByText('All channels')).toBeTruthy();
  expect(screen.queryAllByText(/three|before/)).toEqual([]);
  fireEvent.press(screen.getByText('one now'));
  expect([played, isOpen()]).toEqual([[], true]);
  fireEvent.press(screen.getByText('two now'));
  expect([played, isOpen()]).toEqual([[whole(EPG.channels[1]?.channel)], false]);
});

test('related: any item plays', () => {
  const film = { id: 'film', type: 'movie', title: 'Harbour Lights' } as Asset;
  const { played, isOpen } = draw(modalType.related, <RelatedModal relatedItems={[film]} />);
  expect(screen.getByText('Related')).toBeTruthy();
  fireEvent.press(screen.getByText('Harbour Lights'));
  expect([played, isOpen()]).toEqual([[whole(film)], false]);
});

function Host({ player, onClose }: { player: PlayerInstance; onClose: () => void }) {
  usePlayerModalViewModel({ type: modalType.settings, playerInstance: player, onClose });
  return null;
}

test('a modal holds a film, and lets only go on what it held', () => {
  const calls: string[] = [];
  const player = {
    live: false,
    paused: false,
    // A film that still loads.
    playing: false,
    play: () => calls.push('play'),
    pause: () => calls.push('pause'),
  };
  const onClose = () => calls.push('closed');
  draw(modalType.related, <Host player={player as unknown as PlayerInstance} onClose={onClose} />);
  const openAndClose = (state: Partial<typeof player>) => {
    Object.assign(player, state);
    calls.length = 0;
    act(() => overlay.dispatch(openModal(modalType.settings)));
    act(() => overlay.dispatch(closeModal(modalType.settings)));
    return [...calls];
  };
  expect(openAndClose({})).toEqual(['pause', 'closed', 'play']);
  expect(openAndClose({ live: true, paused: true })).toEqual(['closed']);
  expect(openAndClose({ live: false, paused: true })).toEqual(['pause', 'closed']);
});
