import type { LabelTable } from './labels';
import { PAGES } from './pages';

interface Translation {
  menusBySlug: LabelTable;
  pagesById: LabelTable;
}

/** Titles of rows: English, Slovak, Czech. Names of partners stay as they are. */
const ROW_TITLES: [english: string, slovak: string, czech: string][] = [
  ['Recommended', 'Odporúčame', 'Doporučujeme'],
  ['Continue watching', 'Pokračovať v sledovaní', 'Pokračovat ve sledování'],
  ['On now', 'Práve vysielané', 'Právě vysíláno'],
  ['Up next', 'Nasleduje', 'Následuje'],
  ['Today at {TIME}', 'Dnes o {TIME}', 'Dnes v {TIME}'],
  ['You may have missed', 'Možno ste nevideli', 'Možná jste neviděli'],
  ['New films', 'Nové filmy', 'Nové filmy'],
  ['Series', 'Seriály', 'Seriály'],
  ['For children', 'Pre deti', 'Pro děti'],
  ['Documentaries', 'Dokumenty', 'Dokumenty'],
  ['My recordings', 'Moje nahrávky', 'Moje nahrávky'],
  ['Planned', 'Plánované', 'Plánované'],
  ['Set-top box', 'Set-top box', 'Set-top box'],
  ['Popular channels', 'Obľúbené stanice', 'Oblíbené stanice'],
  ['Adventure', 'Dobrodružné', 'Dobrodružné'],
  ['Comedy', 'Komédie', 'Komedie'],
  ['Drama', 'Drámy', 'Dramata'],
  ['Thrillers', 'Trilery', 'Thrillery'],
  ['Romance', 'Romantické', 'Romantické'],
  ['Science fiction', 'Sci-fi', 'Sci-fi'],
  ['Drama series', 'Dramatické seriály', 'Dramatické seriály'],
  ['Thriller series', 'Napínavé seriály', 'Napínavé seriály'],
  ['Series for children', 'Seriály pre deti', 'Seriály pro děti'],
  ['Nature', 'Príroda', 'Příroda'],
  ['History', 'História', 'Historie'],
  ['Culture', 'Kultúra', 'Kultura'],
  ['Short ones', 'Krátke', 'Krátké'],
  ['Free sport', 'Šport zadarmo', 'Sport zdarma'],
];

/** The CMS translates by row, so the titles are spread over the rows that carry them. */
function makePagesById(language: 1 | 2): LabelTable {
  const titles = new Map(ROW_TITLES.map((texts) => [texts[0], texts[language]]));
  const rows = Object.values(PAGES).flat();
  return Object.fromEntries(
    rows.flatMap(({ id, label }) => {
      const title = titles.get(label ?? '');
      return id && title ? [[id, title]] : [];
    }),
  );
}

/** By locale. What a table does not name stays English. */
export const TRANSLATIONS: Readonly<Record<string, Translation>> = {
  sk: {
    menusBySlug: {
      home: 'Domov',
      'watch-tv': 'TV program',
      'my-content': 'Moje nahrávky',
      'movies-and-series': 'Filmy a seriály',
      documentaries: 'Dokumenty',
      'free-sport': 'Šport zadarmo',
      settings: 'Nastavenia',
    },
    pagesById: makePagesById(1),
  },
  cs: {
    menusBySlug: {
      home: 'Domů',
      'watch-tv': 'TV program',
      'my-content': 'Moje nahrávky',
      'movies-and-series': 'Filmy a seriály',
      documentaries: 'Dokumenty',
      'free-sport': 'Sport zdarma',
      settings: 'Nastavení',
    },
    pagesById: makePagesById(2),
  },
};
