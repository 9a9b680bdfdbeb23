/*
 * Supplies gallery sections for the kit's rails and labels, fed with the items from railItems. The
 * section objects are made once at import, so a rail gets the same reference on each render.
 * RailWithDetails alone holds state: the pressed item travels from the rail's callback into the
 * text beneath it.
 */
import { useState } from 'react';
import { AssetLabel } from '../rails/AssetLabel';
import { Main as SingleRow } from '../rails/singleRow/Main';
import type { RailItem } from '../rails/singleRow/railItem';
import { SingleRowTextUnderRow } from '../rails/singleRow/SingleRowTextUnderRow';
import { useTheme } from '../theme/ThemeContext';
import { type GallerySection, LONG_TEXT, Row } from './frames';
import { BROADCASTS, EDITORS_TILES, EPISODES, FILMS, GENRES, makeChannels } from './railItems';

const FILM_SECTION = { items: FILMS };
/**
 * The const assertion keeps "portrait" and "player" as literal types instead of widening them to
 * string.
 */
const POSTER_SECTION = {
  items: FILMS,
  display: 'portrait',
  actionForAllItems: 'player',
} as const;
const BROADCAST_SECTION = { items: BROADCASTS };
/**
 * Leaves out the first six films, and with them those that SPECIAL_FILMS alters; eight of the
 * fourteen remain.
 */
const EDITORS_SECTION = { items: FILMS.slice(6), additionalItems: EDITORS_TILES };
const EPISODE_SECTION = { items: EPISODES };
const GENRE_SECTION = { items: GENRES };
const CHANNEL_SECTION = { items: makeChannels(300) };
/**
 * Without an items key, which is different from an empty list: the items are not there yet.
 */
const LOADING_SECTION = {};

/** A press stands for the focus that only televisions give a tile. */
function RailWithDetails() {
  const { theme } = useTheme();
  // Undefined until the first press, so the text component has to cope with no item.
  const [item, setItem] = useState<RailItem>();
  return (
    <>
      <SingleRow title="Episodes" section={EPISODE_SECTION} onItemPress={setItem} />
      <SingleRowTextUnderRow focusedItem={item} theme={theme} episodeNumberOnTitle />
    </>
  );
}

export const rails: GallerySection[] = [
  {
    title: 'Kit rails',
    keywords: 'single row packshot tile film poster see all',
    // The limit of 10 is below the 14 films, so the first rail has more items than it may show.
    render: () => (
      <>
        <SingleRow title="Films" section={FILM_SECTION} itemLimit={10} />
        <SingleRow title="Posters" section={POSTER_SECTION} />
        <SingleRow title="On now" section={BROADCAST_SECTION} />
        <SingleRow title="With tiles of the editors" section={EDITORS_SECTION} />
        <SingleRow title="Genres" isGenre section={GENRE_SECTION} />
        <RailWithDetails />
      </>
    ),
  },
  {
    title: 'Kit rail of 300 channels',
    keywords: 'single row packshot tile live',
    render: () => <SingleRow title="All channels" section={CHANNEL_SECTION} testId="channels" />,
  },
  {
    title: 'Kit rail without items yet',
    keywords: 'single row waiting spinner',
    render: () => <SingleRow title="Films" section={LOADING_SECTION} />,
  },
  {
    title: 'Kit label',
    keywords: 'badge asset',
    // A short text, one far too long for a badge, and one with an icon and its own colour.
    render: () => (
      <Row>
        <AssetLabel text="New" />
        <AssetLabel text={LONG_TEXT} />
        <AssetLabel
          text="Live"
          iconFont="materialIcons"
          iconName="lock"
          backgroundColor="#0078B4"
        />
      </Row>
    ),
  },
];
