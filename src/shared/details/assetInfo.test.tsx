import { fireEvent, render, screen } from '@testing-library/react-native';
import '@/platform/testing';
import { StackActions } from '@react-navigation/native';
import { ProgramModel, RecordingModel, VODModel } from '@/models/items';
import { makeDetail, makeMovie, makeRecording } from '@/models/testing/records';
import { NavigationService } from '@/state/manager';
import { AssetDetail } from './AssetDetail';
import { InfoList } from './InfoList';

const film = (changes: Parameters<typeof makeMovie>[0]) => new VODModel(makeMovie(changes), 'sk');
const makeDescription = (length: number) => [
  { locale: 'sk' as const, value: `<b>${'a'.repeat(length)}</b>` },
];

test.each([
  { csfdRating: 73, stars: '4 / 5' },
  { csfdRating: 70, stars: '4 / 5' },
  { csfdRating: 69, stars: '3 / 5' },
  { csfdRating: 0, stars: null },
])('a film rated $csfdRating percent has the stars $stars', ({ csfdRating, stars }) => {
  render(<AssetDetail item={film({ csfdRating })} />);
  expect(screen.queryByLabelText(/ \/ 5$/)?.props.accessibilityLabel ?? null).toBe(stars);
});

test('broadcasts have no stars, and a logo only when their channel has one', () => {
  const rated = { ...makeDetail({ channelLogoUrl: 'https://i.test/logo.png' }), csfdRating: 90 };
  render(<AssetDetail item={new ProgramModel(rated)} />);
  expect(screen.queryByLabelText(/ \/ 5$/)).toBeNull();
  screen.getByTestId('channel_logo');
  screen.rerender(<AssetDetail item={new ProgramModel(makeDetail())} />);
  expect(screen.queryByTestId('channel_logo')).toBeNull();
});

test('a recording shows on which devices it can be played', () => {
  const recording = new RecordingModel(makeRecording(), { go: 1, iptv: 2 });
  const item = Object.assign(new ProgramModel(makeDetail()), { recordings: [recording] });
  render(<AssetDetail item={item} />);
  expect(JSON.stringify(screen.toJSON()).match(/"source":/g)).toHaveLength(3);
});

test('the description of another item begins cut again', () => {
  render(<AssetDetail item={film({ descriptions: makeDescription(401) })} />);
  fireEvent.press(screen.getByText('COMMON.MORE'));
  screen.getByText('COMMON.LESS');
  screen.rerender(<AssetDetail item={film({ id: 41, descriptions: makeDescription(401) })} />);
  screen.getByText('COMMON.MORE');
  screen.rerender(<AssetDetail item={film({ descriptions: makeDescription(400) })} />);
  expect(screen.queryByText('COMMON.MORE')).toBeNull();
});

test('a name searches for itself', () => {
  const dispatch = jest.fn();
  const onNavigate = jest.fn((openPage: () => void) => openPage());
  NavigationService.setAppNavigationInstance({ dispatch } as never);
  const link = { route: 'Search', params: { queryScope: 'CAST' } } as const;
  const items = [
    {
      label: 'Actors',
      values: [
        { value: 'Ana Doe', link },
        { value: ' Eva Lee', link },
      ],
    },
  ];
  render(<InfoList items={items} onNavigate={onNavigate} />);
  fireEvent.press(screen.getByText('Eva Lee'));
  const params = { queryScope: 'CAST', query: 'Eva Lee', showSearchBox: true };
  expect(dispatch).toHaveBeenCalledWith(StackActions.push('Search', params));
  expect(onNavigate).toHaveBeenCalledTimes(1);
  screen.rerender(<InfoList />);
  expect(screen.toJSON()).toBeNull();
});
