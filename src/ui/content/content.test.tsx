/*
 * Renders the content components and checks them by what a user would read or press. Texts are
 * compared as one string gathered from the rendered tree, which makes cuts, joins and stray markup
 * visible. The wizard cases find out which slide is on screen through the link that its ACTION
 * button opens, as recorded by the fake link service.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { fakes } from '@/platform/testing';
import { AssetList } from './AssetList';
import { ExpandableText } from './ExpandableText';
import { Promo } from './Promo';
import { Wizard } from './Wizard';

const links = { expandTitle: 'More', condenseTextTitle: 'Less' };
const shownText = () => {
  // Strings are kept as they are and other nodes give the joined text of their children, so
  // paragraphs meet without a gap. An empty render gives an empty string.
  const collect = (node: unknown): string =>
    typeof node === 'string'
      ? node
      : ((node as { children?: unknown[] } | null)?.children ?? []).map(collect).join('');
  return collect(screen.toJSON());
};

test('a long description is cut by what a reader sees, shown whole and cut again', async () => {
  // 99 letters here and 100 more in bold make 199, one short of the default limit of 200. The
  // emoji takes two UTF-16 units and would end at 201, so the expected cut leaves it out whole
  // instead of splitting it.
  const beginning = 'a'.repeat(99);
  const text = `<p>${beginning}<b>${'b'.repeat(100)}😀 c</b></p><script>alert(1)</script><p>End</p>`;
  const cutText = `${beginning}${'b'.repeat(100)}... More`;
  render(<ExpandableText text={text} {...links} />);
  await waitFor(() => expect(shownText()).toBe(cutText));
  fireEvent.press(screen.getByText('More'));
  // `cEnd` is two paragraphs joined by shownText; the script between them must leave no text.
  expect(shownText()).toBe(`${beginning}${'b'.repeat(100)}😀 cEnd Less`);
  fireEvent.press(screen.getByText('Less'));
  expect(shownText()).toBe(cutText);
});

test('a short description has no link and keeps its lines', async () => {
  // The address alone runs past 200 characters, but a reader sees 9: `One.`, a line break and
  // `Two.`. Counting the markup would wrongly bring up a link to shorten it, all the more as
  // `expanded` is set.
  const text = `<a href="https://${'long.'.repeat(50)}example">One.</a><br/>Two.`;
  render(<ExpandableText text={text} expanded {...links} />);
  await waitFor(() => expect(shownText()).toBe('One.\nTwo.'));
});

test('a banner hands back its programme', () => {
  const onItemPress = jest.fn();
  // `id` is no field the banner knows; it has to come back with the record all the same.
  const data = { item: { getTitle: () => 'Straße' }, isBlocked: true, id: 7 };
  render(<Promo data={data} onItemPress={onItemPress} />);
  // Upper case turns `ß` into `SS`, so this finds the title just as the banner draws it.
  fireEvent.press(screen.getByText('STRASSE'));
  expect(onItemPress).toHaveBeenCalledWith(data.item, data);
});

test('an asset list shows titles, or that there are none', () => {
  const film = { modelType: 'vod' as const, getId: () => 1, data: { titles: [{ value: 'Film' }] } };
  // Same title under another id: both rows have to appear.
  const twin = { ...film, getId: () => 2 };
  // A film without titles gets a row that adds no text, hence `FilmFilm` for three items.
  const bare = { modelType: 'vod' as const, getId: () => 3, data: {} };
  const { rerender } = render(<AssetList items={[film, twin, bare]} />);
  expect(shownText()).toBe('FilmFilm');
  rerender(<AssetList isLoading />);
  expect(screen.queryByText('COMMON.NO_DATA')).toBeNull();
  rerender(<AssetList />);
  expect(screen.getByText('COMMON.NO_DATA')).toBeTruthy();
});

describe('wizard', () => {
  const button = (
    order: number,
    type: 'PREVIOUS' | 'NEXT' | 'START_OVER' | 'ACTION',
    url = '',
  ) => ({
    order,
    type,
    name: type,
    externalUrl: url,
  });
  // The slides differ in their link, whose last character serves as the slide's number.
  const slide = (image: string, url: string) => ({
    image,
    buttonsInOrder: [
      button(1, 'PREVIOUS'),
      button(2, 'NEXT'),
      button(3, 'START_OVER'),
      button(4, 'ACTION', url),
    ],
  });
  const slides = [
    slide('1.png', 'https://www.example.com/1'),
    slide('2.png', 'https://www.example.com/2'),
    slide('3.png', 'javascript:alert(1)'),
  ];
  // The same slides in both layouts, so the result doesn't depend on the device that the tests run
  // as.
  const data = { portraitSlides: slides, lanscapeSlides: slides };

  test('turns its slides and stays at either end', () => {
    render(<Wizard data={data} />);
    // Presses ACTION and returns the last character of the latest opened address: `2` for the
    // second slide. A refused link adds nothing, so the earlier one is read again.
    const opened = () => {
      fireEvent.press(screen.getByText('ACTION'));
      return fakes.links.opened.at(-1)?.at(-1);
    };
    // Already on the first slide, so this must change nothing.
    fireEvent.press(screen.getByText('PREVIOUS'));
    expect(opened()).toBe('1');
    fireEvent.press(screen.getByText('NEXT'));
    expect(opened()).toBe('2');
    // The first press reaches the third slide, and the second must stay there.
    fireEvent.press(screen.getByText('NEXT'));
    fireEvent.press(screen.getByText('NEXT'));
    // The last slide's link runs code, so nothing was opened since.
    expect(opened()).toBe('2');
    fireEvent.press(screen.getByText('START_OVER'));
    expect(opened()).toBe('1');
  });

  test('can be left when its document is no wizard', () => {
    const close = jest.fn();
    // An object without slide lists stands for a failed answer; the cross has to be there even so.
    render(<Wizard data={{ error: 404 } as never} close={close} />);
    fireEvent.press(screen.getByTestId('close_button'));
    expect(close).toHaveBeenCalledTimes(1);
  });
});
