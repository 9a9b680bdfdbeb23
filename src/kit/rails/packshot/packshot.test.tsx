import { act, fireEvent, render, screen } from '@testing-library/react-native';
import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { Text } from 'react-native';
import { PinScopesContext } from '../../access/pin/pinProtectionContext';
import { ImageServiceProvider } from '../../clients/imageService';
import { ASSET_TYPE } from '../../constants/modelEnums';
import type { Asset } from '../../guards/asset';
import { ZindarsIcon } from '../../primitives/Icon';
import { hasGlyph } from '../../runtime/iconFonts';
import { i18nVeboDefault } from '../../texts/i18nConfig';
import Packshot from '.';
import type { PartRenderers } from './body/partTypes';
import type { PackshotProps } from './packshotProps';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const NOW = Date.UTC(2026, 5, 1, 20);

beforeAll(async () => {
  // Drawn at once from then on.
  await hasGlyph('materialIcons', 'lock');
  await i18next.use(initReactI18next).init({ ...i18nVeboDefault, lng: 'en' });
});
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const film: Asset = { id: 'film', type: ASSET_TYPE.MOVIE };
const asked = jest.fn(({ imagePath }: { imagePath: string }) => imagePath);

type Extra = Partial<PackshotProps>;
const draw = (props: Extra) => (
  <ImageServiceProvider client={{ getImageUrl: asked, getObscuredImage: () => 7 }}>
    <Packshot
      item={film}
      type={props.item?.type ?? film.type}
      packshotWidth={156}
      packshotHeight={88}
      image="film.jpg"
      title="Harbour Lights"
      subtitle="Drama"
      {...props}
    />
  </ImageServiceProvider>
);

const part = (name: string) => screen.queryByTestId(`packshot_${name}_0_0`);
const MARKS = ['channel_overlay', 'live_badge', 'progress_bar', 'action_button', 'title'];
const listMarks = () => MARKS.filter((name) => part(name));
const texts = () => screen.queryAllByText(/\w/).map(({ children }) => children.join(''));

const channel: Asset = { id: 'channel', type: ASSET_TYPE.CHANNEL };
const event: Asset = { id: 'event', type: ASSET_TYPE.LIVE_EVENT };
const custom: Asset = { id: 'custom', type: ASSET_TYPE.CUSTOM };

test.each<[string, Extra, string[], string[]]>([
  ['film', { actionIcon: 'play' }, ['action_button', 'title'], ['Harbour Lights', 'Drama']],
  ['film with texts "over"', { textPlacement: 'over' }, [], []],
  ['film that was begun', { progress: 0.4, showMetadata: false }, ['progress_bar'], []],
  [
    'channel',
    { item: channel, isChannel: true, isLive: true, progress: 0.4, channelLogo: 'a.png' },
    ['channel_overlay', 'live_badge', 'progress_bar', 'title'],
    ['Live', 'Harbour Lights'],
  ],
  [
    'live event, which has neither logo nor bar',
    { item: event, isLive: true, progress: 0.4, channelLogo: 'a.png', showMetadata: false },
    ['live_badge'],
    ['Live'],
  ],
  [
    'custom tile with texts over its picture',
    { item: custom, textPlacement: 'over', showMetadata: false },
    ['title'],
    ['Harbour Lights', 'Drama'],
  ],
  [
    'way to the whole list',
    { item: custom, isSeeAll: true, actionIcon: 'play', title: 'Show all' },
    [],
    ['Show all'],
  ],
])('%s', (_name, props, marks, lines) => {
  render(draw(props));
  expect(listMarks()).toEqual(marks);
  expect(texts()).toEqual(lines);
});

test('an adult film is hidden, whatever its caller says, until its scope is open', () => {
  const item = { ...film, isAdult: true };
  const sources: unknown[] = [];
  const renderImage: PartRenderers['renderImage'] = ({ source, noFallback }) => {
    sources.push(source);
    return <Text>{noFallback ? 'hidden' : 'shown'}</Text>;
  };
  const inputs = { item, isObscured: false, actionIcon: 'play', renderImage };
  const drawWith = (isOpen: boolean) => (
    <PinScopesContext value={() => isOpen}>{draw(inputs)}</PinScopesContext>
  );
  render(drawWith(false));
  expect(texts()).toEqual(['hidden', 'Blocked Content', 'Data not accessible']);
  expect(screen.getByLabelText('Blocked Content')).toBeTruthy();
  expect(part('action_button')).toBeNull();

  screen.rerender(drawWith(true));
  expect(texts()).toEqual(['shown', 'Harbour Lights', 'Drama']);
  expect([sources.at(0), sources.at(-1)]).toEqual([7, 'film.jpg']);
});

test.each([
  [156, 88, { width: 234 }],
  [102, 153, { height: 229.5 }],
  [100, 100, { width: 150 }],
])('a tile of %p x %p asks for a picture of %p', (packshotWidth, packshotHeight, size) => {
  render(draw({ packshotWidth, packshotHeight }));
  expect(asked).toHaveBeenLastCalledWith({ imagePath: 'film.jpg', ...size }, undefined);
});

describe('progress of what is on air', () => {
  const slot = (from: number, hours: number) => ({
    startsAt: from / 1000,
    endsAt: (from + hours * HOUR) / 1000,
  });
  const renderProgressBar: PartRenderers['renderProgressBar'] = ({ progress }) => (
    <Text testID="progress">{progress}</Text>
  );
  const readBar = () => Number(screen.getByTestId('progress').children.join(''));
  const drawLive = (item: Partial<Asset>, progress = 0.5) =>
    draw({
      item: { ...channel, ...item },
      isLive: true,
      isChannel: true,
      progress,
      renderProgressBar,
    });
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

  test('moves on with the minutes, also those spent in the background, and begins anew with the next programme', () => {
    render(drawLive(slot(NOW, 1)));
    expect(readBar()).toBe(0.5);
    wait(MINUTE);
    expect(readBar()).toBeCloseTo(0.5 + 1 / 60);
    jest.setSystemTime(NOW + 20 * MINUTE);
    wait(MINUTE);
    expect(readBar()).toBeCloseTo(0.5 + 21 / 60);

    screen.rerender(drawLive(slot(NOW + HOUR, 2), 0.01));
    expect(readBar()).toBeCloseTo(0.01);
    wait(MINUTE);
    expect(readBar()).toBeCloseTo(0.01 + 1 / 120);
  });

  test('goes on where a tile comes back into view', () => {
    const item = { ...channel, ...slot(NOW, 1) };
    const tile = draw({ item, isLive: true, progress: 0.5, renderProgressBar });
    render(tile).unmount();
    jest.setSystemTime(NOW + 6 * MINUTE);
    render(tile);
    expect(readBar()).toBeCloseTo(0.6);
  });

  test.each<[string, Partial<Asset>, boolean]>([
    ['times in milliseconds', { start: NOW, end: NOW + HOUR }, true],
    ['no end', { startsAt: NOW / 1000 }, false],
    ['no length', slot(NOW, 0), false],
  ])('%s', (_name, item, isMoving) => {
    render(drawLive(item));
    wait(6 * MINUTE);
    expect(readBar()).toBeCloseTo(isMoving ? 0.6 : 0.5);
  });

  test('a film keeps the progress that it came with', () => {
    render(draw({ item: { ...film, ...slot(NOW, 1) }, progress: 0.5, renderProgressBar }));
    wait(6 * MINUTE);
    expect(readBar()).toBe(0.5);
  });
});

test('a press reaches the tile and its button; a tile without presses leaves the button its own', () => {
  const onPress = jest.fn();
  render(draw({ onPress, actionIcon: 'play', isOnPackshotPressDisabled: true }));
  fireEvent.press(screen.getByTestId('packshot_container_button_0_0'));
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(part('action_button') as never, 'press');
  expect(onPress).toHaveBeenCalledWith({ data: {}, event: 'press' });

  screen.rerender(draw({ onPress, testID: 'own' }));
  fireEvent.press(screen.getByTestId('own'), 'press');
  expect(onPress).toHaveBeenLastCalledWith('press');
});

test('only a region marks a tile as not to be had here', () => {
  const countMarks = (...reasons: string[]) => {
    const blocked = reasons.map((reason) => ({ reason })) as Asset['blocked'];
    render(draw({ item: { ...film, blocked }, isGeoBlocked: true }));
    return screen.UNSAFE_queryAllByType(ZindarsIcon).length;
  };
  expect([countMarks('SUBSCRIPTION'), countMarks('SUBSCRIPTION', 'GEO')]).toEqual([0, 1]);
});
