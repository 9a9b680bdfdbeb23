/*
 * Tests the labels of tracks, the rows of qualities and the settings modal as the viewer uses it.
 * The first tests call the pure functions with tracks made by small builders. The later ones load
 * a player with a made-up stream, render the modal inside the overlay's state provider, press rows
 * by their text and then check both the player and the modal. All of them rely on the language
 * names loaded beforehand.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import i18next from 'i18next';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { KitHost } from '@/kit/testing/KitHost';
import { TrackKind, TrackType } from '../../core/constants';
import type { EngineTracks } from '../../core/engineDriver';
import type { PlayerInstance } from '../../core/playerInstance';
import { setUpPlayer } from '../../core/testing';
import type { PlayerTrack } from '../../core/types';
import {
  modalType,
  openModal,
  SettingName,
  usePlayerUIContext,
} from '../../overlayState/overlayState';
import { PlayerUIContextProvider } from '../../overlayState/PlayerUIContainer';
import { loadLanguageNames } from './languageNames';
import { AUTO_QUALITY_ID, parseQualityTracks } from './qualityTracks';
import { SettingsModal } from './SettingsModal';
import { getTrackLabel } from './trackLabels';

// A string serves as a host component, so the modal renders without the native blur.
jest.mock('expo-blur', () => ({ BlurView: 'BlurView' }));

/**
 * The default id 'x' is no language code, so a track gets a name only from the details that a case
 * passes.
 */
const track = (type: TrackType, details: Partial<PlayerTrack>): PlayerTrack => ({
  id: 'x',
  label: '',
  language: '',
  kind: TrackKind.Main,
  selected: false,
  type,
  ...details,
});
const audio = (details: Partial<PlayerTrack> = {}) => track(TrackType.Audio, details);
const text = (details: Partial<PlayerTrack> = {}) => track(TrackType.Text, details);
/**
 * The entry for no subtitles. It is labelled 'None' and does not count when a lone subtitle track
 * is looked for.
 */
const off = text({ id: 'empty', kind: TrackKind.Empty, selected: true });

// Labels are read synchronously, so the table has to be there before the first case; until then
// the names would be missing.
beforeAll(async () => {
  await waitFor(() => expect(i18next.isInitialized).toBe(true));
  await loadLanguageNames();
});

// Each case gives its name, the tracks and the expected labels in the same order. Every track is
// labelled against the whole list, because a label such as 'Default' depends on the others.
test.each<[string, PlayerTrack[], string[]]>([
  ['language, with its region', [audio({ language: 'en-US' })], ['English']],
  [
    'language of the label or the id',
    [audio({ label: 'cs' }), audio({ id: 'de' })],
    ['Czech', 'German'],
  ],
  ['more channels', [audio({ language: 'en', channels: 6 })], ['English (Dolby 5.1)']],
  ['a lone sound without a name', [audio({ channels: 8 })], ['Default (Dolby 7.1)']],
  [
    'layouts of one sound',
    [audio({ channels: 2 }), audio({ channels: 6 })],
    ['Default', 'Default (Dolby 5.1)'],
  ],
  ['several sounds without names', [audio({ channels: 2 }), audio({ channels: 2 })], ['', '']],
  ['subtitles, and none', [off, text({ language: 'en' })], ['None', 'English']],
  ['the only subtitles', [off, text()], ['None', 'Default']],
  [
    'unnamed subtitles',
    [off, text({ label: 'Signs' }), text({ language: 'qaa' })],
    ['None', 'Signs', 'qaa'],
  ],
  [
    'codes that no table has',
    [audio({ language: 'eng' }), audio({ language: 'EN' })],
    ['eng', 'EN'],
  ],
])('%s', (_name, tracks, labels) => {
  expect(tracks.map((one) => getTrackLabel(one, tracks))).toEqual(labels);
});

// i18next is shared by the tests of this suite, so the language goes back to English at the end:
// those below look for 'Czech' and 'None'.
test('names come in the language of the viewer', async () => {
  await act(() => i18next.changeLanguage('sk'));
  await loadLanguageNames();
  const tracks = [audio({ language: 'cs' })];
  expect(getTrackLabel(tracks[0], tracks)).toBe('Čeština');
  await act(() => i18next.changeLanguage('en'));
});

const video = (id: string, height: number, bitrate: number, selected = false) =>
  track(TrackType.Video, { id, height, bitrate, selected });
/**
 * `b` and `c` share a height. With 1500 against 1000 `b` wins, so `c` never becomes a row.
 */
const VIDEO = [video('a', 720, 3000, true), video('b', 480, 1500), video('c', 480, 1000)];

test('qualities: the best of each height, and the automatic one', () => {
  const read = (...inputs: Parameters<typeof parseQualityTracks>) =>
    parseQualityTracks(...inputs).map(({ id, label, selected }) => [id, label, selected]);
  // Without a video track the automatic row is selected and shows the current height, even though
  // `a` itself reports that it is selected.
  expect(read(VIDEO, VIDEO[0], null)).toEqual([
    [AUTO_QUALITY_ID, 'Auto (720p)', true],
    ['a', '720p', false],
    ['b', '480p', false],
  ]);
  // The row just pressed outweighs what the tracks report: `a` still says selected, yet `b` is
  // marked, and the automatic label loses its height.
  expect(read(VIDEO, VIDEO[0], VIDEO[1], VIDEO[1])).toEqual([
    [AUTO_QUALITY_ID, 'Auto', false],
    ['a', '720p', false],
    ['b', '480p', true],
  ]);
  // At equal bitrates the later track wins. Index 1 is the first row after the automatic one.
  expect(read([video('a', 480, 1000), video('b', 480, 1000)], null, null)[1]?.[0]).toBe('b');
});

/**
 * `OpenSettings` renders the modal whether or not the state says open, so this separate text tells
 * the two apart.
 */
const isOpen = () => screen.queryByText('open') !== null;

function OpenSettings({ player, setting }: { player: PlayerInstance; setting?: SettingName }) {
  const { state, dispatch } = usePlayerUIContext() ?? {};
  // The modal's state starts closed here, so it is opened by a dispatch after mounting, as a
  // button would do it.
  useEffect(() => dispatch?.(openModal(modalType.settings)), [dispatch]);
  return (
    <>
      <SettingsModal playerInstance={player} setting={setting} />
      {state?.SettingModal.isOpen ? <Text>open</Text> : null}
    </>
  );
}

/**
 * Loads the player before rendering, so the tracks are known when the modal first asks for them.
 * Kinds of tracks that a test leaves out are empty lists.
 */
async function openSettings(tracks: Partial<EngineTracks>, setting?: SettingName) {
  const stream = { duration: 60_000, tracks: { audio: [], text: [], video: [], ...tracks } };
  const { player } = setUpPlayer(() => stream, { source: { url: 'film' }, autoPlay: false });
  await player.load();
  render(
    <KitHost>
      <PlayerUIContextProvider>
        <OpenSettings player={player} setting={setting} />
      </PlayerUIContextProvider>
    </KitHost>,
  );
  // Lets pending promises and the updates they cause settle before the first query.
  await act(async () => {});
  return player;
}

test('sound and subtitles: alike sounds are one row, and a press changes the stream', async () => {
  const player = await openSettings({
    audio: [
      audio({ id: '1', language: 'en' }),
      audio({ id: '2', language: 'en', selected: true }),
      audio({ id: '3', language: 'cs' }),
    ],
    text: [text({ id: '4', language: 'sk' })],
  });
  // Tracks 1 and 2 have the same label, so they share one row.
  expect(screen.getAllByText('English')).toHaveLength(1);
  fireEvent.press(screen.getByText('Czech'));
  expect(player.audioTrack?.id).toBe('3');
  fireEvent.press(screen.getByText('Slovak'));
  expect(player.textTrack?.id).toBe('4');
  fireEvent.press(screen.getByText('None'));
  expect(player.textTrack?.kind).toBe(TrackKind.Empty);
  // Both lists have rows, so none of the three presses closed the modal; only the button does.
  expect(isOpen()).toBe(true);
  fireEvent.press(screen.getByTestId('close_button'));
  expect(isOpen()).toBe(false);
});

test('without sounds to choose from, choosing subtitles closes the modal', async () => {
  await openSettings({ text: [text({ language: 'sk' })] });
  // An empty list is not drawn at all, not even its title.
  expect(screen.queryByText('Audio')).toBeNull();
  fireEvent.press(screen.getByText('Slovak'));
  expect(isOpen()).toBe(false);
});

// Follows a choice there and back, checking the player and the marks of the rows after each press.
test('a quality holds until the automatic one is chosen again', async () => {
  const player = await openSettings({ video: VIDEO }, SettingName.Quality);
  fireEvent.press(screen.getByText('480p'));
  // The row 480p stands for `b`, the better of the two tracks of that height.
  expect(player.videoTrack?.id).toBe('b');
  expect(screen.getByRole('radio', { name: 'Auto', checked: false })).toBeTruthy();
  expect(screen.getByRole('radio', { name: '480p', checked: true })).toBeTruthy();
  fireEvent.press(screen.getByText('Auto'));
  // Null means that the player chooses by itself.
  expect(player.videoTrack).toBeNull();
  expect(screen.getByRole('radio', { name: '480p', checked: false })).toBeTruthy();
  expect(isOpen()).toBe(true);
});
