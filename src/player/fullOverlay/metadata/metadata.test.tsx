import { render, screen, within } from '@testing-library/react-native';
import '@/platform/testing';
import type { Asset } from '@/kit/guards/asset';
import { Image } from '@/kit/primitives/Image';
import { KitHost } from '@/kit/testing/KitHost';
import type { PlayerSeriesData } from '../../data/types';
import { Metadata, type MetadataProps } from './Metadata';
import { TextWithSeparator } from './separators';

const film = { id: 'a', type: 'movie', title: 'Film', subtitle: 'Drama' } as Asset;
const episode = { id: 'b', type: 'episode', title: 'Pilot' } as Asset;
const numbered = { ...episode, seasonNumber: 1, episodeNumber: 2 };
const series: PlayerSeriesData = { series: { id: 's', type: 'series', title: 'Series' } as Asset };
const indicator = (label: string, ...widths: number[]) => ({
  label,
  images: widths.map((width) => ({ url: `${label}${width}.png`, size: { width, height: width } })),
});
const withAge = (ageClassification: object) => ({ ...film, ageClassification }) as Asset;

const readAll = () => screen.queryAllByText(/./).map(({ children }) => children.join(''));

test.each<[string, Partial<MetadataProps>, string[]]>([
  ['film', {}, ['Film', 'Drama']],
  ['blocked by age', { blockingReason: 'AGE' }, ['Blocked Content', 'Data not accessible']],
  ['not bought', { blockingReason: 'SUBSCRIPTION' }, ['Film', 'Drama']],
  ['episode by itself', { asset: episode }, ['Pilot']],
  ['episode of a series', { asset: episode, series }, ['Series', 'Pilot']],
  ['episode with its numbers', { asset: numbered, series }, ['Series', 'S1 E2 - Pilot']],
  ['series still unknown', { asset: numbered, series: {} }, ['S1 E2 - Pilot']],
  [
    'channel',
    {
      asset: { ...film, type: 'channel', number: 7, broadcastMetadata: { label: 'One' } } as Asset,
    },
    ['7', 'One', 'Drama'],
  ],
  ['channel id that is a number', { asset: { ...film, channelId: '12' } }, ['12', 'Film', 'Drama']],
  ['channel id that is none', { asset: { ...film, channelId: 'news' } }, ['Film', 'Drama']],
  ['on air', { asset: { ...film, isLive: true } }, ['Film', 'Live', 'Drama']],
  ['age', { asset: withAge({ rating: 12 }) }, ['Film', 'Drama', ' · ', '12']],
  ['no age', { asset: withAge({ rating: 0 }) }, ['Film', 'Drama']],
  [
    'indicators in place of the age',
    { asset: withAge({ rating: 12, indicators: [indicator('Violence', 16, 64)] }) },
    ['Film', 'Drama', ' · ', 'Violence'],
  ],
])('%s', (_name, props, texts) => {
  render(
    <KitHost>
      <Metadata asset={film} {...props} />
    </KitHost>,
  );
  expect(readAll()).toEqual(texts);
});

test('an indicator with a picture of the right size is drawn', () => {
  render(
    <KitHost>
      <Metadata asset={withAge({ indicators: [indicator('Violence', 16, 32)] })} />
    </KitHost>,
  );
  expect(screen.UNSAFE_getByType(Image).props.source).toBe('Violence32.png');
});

test('the time on air, where it is known and asked for', () => {
  const start = new Date(2026, 5, 1, 20).getTime();
  const draw = (end: number) => (
    <KitHost>
      <Metadata asset={{ ...film, start, end }} shouldShowAirtime />
    </KitHost>
  );
  render(draw(start + 5_400_000));
  const row = screen.getByTestId('asset_airtime');
  expect(within(row).getByText(/20:00 - 21:30$/)).toBeTruthy();
  screen.rerender(draw(0));
  expect(screen.queryByTestId('asset_airtime')).toBeNull();
});

test.each([
  ['PIPE', 'A | B'],
  ['OTHER', 'A • B'],
])('texts joined by %s', (separator, joined) => {
  render(<TextWithSeparator separator={separator}>{['A', '', false, 'B']}</TextWithSeparator>);
  expect(screen.getByText(joined)).toBeTruthy();
});
