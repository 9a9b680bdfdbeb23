/*
 * Tests the label code of a track, the marks that a list reports, and how the open panels treat
 * choices and the back key. The panel tests go through `open`, which loads a player on a fake
 * driver and draws `PlayerModal` inside the language settings context, so a press runs all the way
 * to the player's current track. `Memory` sits in the same context and copies the remembered ids
 * out for the assertions.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Api } from '@/data/api';
import { VODModel } from '@/models/items';
import { makeMovie } from '@/models/testing/records';
import { fakes } from '@/platform/testing';
import { type PlayerTrack, TrackKind, type TrackType } from '@/player/core';
import type { PlayerModalType } from '@/shared/player';
import { LanguageSettingsContextProvider, useLanguageSettingsContext } from '@/state/contexts';
import { appManager } from '@/state/manager';
import { makePlayer } from '../testing';
import type { PlayerModalProps } from '../types';
import { PlayerModal } from './PlayerModal';
import { SelectBox } from './SelectBox';
import { getTrackLabel } from './trackLabel';

/**
 * The id joins type and language, as in `text-cs`, so sound and subtitles in one language stay
 * apart. Two tracks of the same type need different languages.
 */
const makeTrack = (type: TrackType, language: string, selected = false): PlayerTrack => ({
  id: `${type}-${language}`,
  type,
  label: language,
  language,
  kind: TrackKind.Main,
  selected,
});

// `cze` is in the table and becomes `cs`, then `Cs`. `ces` is not and only gets its capital, and
// `en-US` keeps its ending because just the first letter is changed.
test.each([
  ['eng', 'En'],
  ['cze', 'Cs'],
  ['ces', 'Ces'],
  ['en-US', 'En-US'],
  ['', ''],
  [undefined, ''],
])('a track in %j is looked up as %j', (language, label) => {
  expect(getTrackLabel({ id: 'audio', language })).toBe(label);
});

test('a choice of one leaves no other mark; a choice of many keeps them', () => {
  const onSelect = jest.fn();
  const items = ['a', 'b'].map((id) => ({ id, label: id, isSelected: id === 'a' }));
  // Reads the third argument of the latest call: the whole list with its new marks.
  const marks = () =>
    onSelect.mock.lastCall?.[2].map((item: { isSelected: boolean }) => item.isSelected);
  render(<SelectBox items={items} onSelect={onSelect} />);
  fireEvent.press(screen.getByText('b'));
  expect(marks()).toEqual([false, true]);
  // The items were never replaced after the first press, so a is still the marked one here and has
  // to stay marked beside b.
  screen.rerender(<SelectBox items={items} onSelect={onSelect} multipleSelection />);
  fireEvent.press(screen.getByText('b'));
  expect(marks()).toEqual([true, true]);
});

// The language requests resolve to undefined, so the labels and ids in these tests do not depend
// on an answer from the API.
beforeEach(() => {
  const fetchNothing = async () => undefined;
  const api = {
    fetchLanguage: fetchNothing,
    fetchAudioLanguages: fetchNothing,
    fetchSubtitleLanguages: fetchNothing,
  };
  jest.spyOn(appManager, 'getApi').mockReturnValue(api as unknown as Api);
});

/**
 * Written anew whenever `Memory` renders, so it holds the ids as of its latest render.
 */
let remembered: unknown[];
function Memory() {
  const { selectedPlayerAudioId, selectedPlayerTextId } = useLanguageSettingsContext();
  remembered = [selectedPlayerAudioId, selectedPlayerTextId];
  return null;
}

/**
 * The first audio track starts out selected and no text track does. `onClose` is a mock that takes
 * nothing away, so the panel stays drawn after a press and a test can go on choosing.
 */
async function open(type: PlayerModalType, tracks: { audio: string[]; text: string[] }) {
  const { player } = await makePlayer({
    tracks: {
      audio: tracks.audio.map((language, index) => makeTrack('audio', language, index === 0)),
      text: tracks.text.map((language) => makeTrack('text', language)),
      video: [],
    },
  });
  const onClose = jest.fn();
  const props = { playerInstance: player, onClose, item: new VODModel(makeMovie()) };
  render(
    <LanguageSettingsContextProvider>
      <PlayerModal {...(props as unknown as PlayerModalProps)} type={type} />
      <Memory />
    </LanguageSettingsContextProvider>,
  );
  return { player, onClose };
}

test('sound and subtitles: the player gets its own track, later streams the same language', async () => {
  const { player, onClose } = await open('language', { audio: ['sk', 'en'], text: ['cs'] });
  // The label of this track is `en`. The `EN` on the screen comes from the language settings by
  // way of the row's `language`, which goes before the label.
  fireEvent.press(screen.getByText('EN'));
  expect(player.audioTrack).toBe(player.audioTracks[1]);
  fireEvent.press(screen.getByText('CS'));
  // Index 1, although one subtitle track was given: the entry with the id `empty`, drawn as `--`,
  // stands in front of it.
  expect(player.textTrack).toBe(player.textTracks[1]);
  expect(remembered).toEqual(['audio-en', 'text-cs']);
  fireEvent.press(screen.getByText('--'));
  expect(player.textTrack?.id).toBe('empty');
  expect(onClose).toHaveBeenCalledTimes(3);
});

// A single audio track leaves nothing to choose, while a single subtitle track does, since it can
// also be turned off.
test('a list without a choice is left out', async () => {
  await open('language', { audio: ['sk'], text: ['cs'] });
  expect(screen.queryByText('COMMON.AUDIO')).toBeNull();
  screen.getByText('COMMON.SUBTITLES');
  screen.unmount();
  await open('language', { audio: ['sk', 'cs'], text: [] });
  expect(screen.queryByText('COMMON.SUBTITLES')).toBeNull();
});

// With no audio, the radios are those of the subtitles: the off row and `English`. `CC1` and `2`
// have been filtered out.
test('the settings leave technical subtitles out and stay open while some are chosen', async () => {
  const { player, onClose } = await open('settings', { audio: [], text: ['English', 'CC1', '2'] });
  const rows = () => screen.getAllByRole('radio').length;
  expect(rows()).toBe(2);
  fireEvent.press(screen.getByText('English'));
  expect(player.textTrack?.label).toBe('English');
  act(() => fireEvent.press(screen.getByText('COMMON.OFF')));
  expect(player.textTrack?.id).toBe('empty');
  expect(onClose).not.toHaveBeenCalled();
});

test('the back key closes the panel; under what opened by itself it is left to the player', async () => {
  const { onClose } = await open('settings', { audio: [], text: ['English'] });
  fakes.backKey.press();
  expect(onClose).toHaveBeenCalledTimes(1);
  screen.unmount();
  const card = await open('bingeWatching', { audio: [], text: [] });
  // With nothing to follow it closes by itself.
  card.onClose.mockClear();
  fakes.backKey.press();
  expect(card.onClose).not.toHaveBeenCalled();
});
