/*
 * Builds the films that belong to the two partners VOYO and CANALPLUS. Each entry passes an id and
 * its texts in three languages to one helper, which lets makeFilm do the general part and then
 * adds what sets a partner film apart: its package, the partner's name and, where given, an app
 * id. The list is made once, when the module loads, and is read-only by type.
 */
import { makeFilm } from './filmCatalogue.ts';
import { packageOf } from './filmCategories.ts';
import type { FilmText } from './material/types.ts';
import type { Film } from './types.ts';

/**
 * The fields of makeFilm come first, so the package and partner set after them win over any of the
 * same name. VOYO leads to category 201 and the other partner to 301, so a third partner in the
 * type would silently get 301 too. Without an app id the spread adds nothing: the key is then
 * missing, not present with undefined.
 */
const partnerFilm = (
  id: number,
  partner: 'VOYO' | 'CANALPLUS',
  text: FilmText,
  partnerAppId?: string,
): Film => ({
  ...makeFilm(id, text),
  package: packageOf(partner === 'VOYO' ? 201 : 301),
  partner,
  ...(partnerAppId && { partnerAppId }),
});

/**
 * The ids written here start with 2 for VOYO and 3 for CANALPLUS, but nothing derives the partner
 * from the id, so both must be kept in step by hand. Two of the films pass no app id.
 */
export const PARTNER_FILMS: readonly Film[] = [
  partnerFilm(
    2001,
    'VOYO',
    {
      title: ['The Lake House Rules', 'Pravidlá domu pri jazere', 'Pravidla domu u jezera'],
      genre: 'thriller',
      year: 2024,
      countries: 'CZ',
      minutes: 104,
      description: [
        'Six friends, one weekend and a list of rules on the fridge. The last one says: never open the boathouse.',
        'Šesť priateľov, jeden víkend a zoznam pravidiel na chladničke. Posledné znie: nikdy neotvárajte lodenicu.',
        'Šest přátel, jeden víkend a seznam pravidel na lednici. Poslední zní: nikdy neotvírejte loděnici.',
      ],
    },
    'sk.voyo',
  ),
  partnerFilm(
    2002,
    'VOYO',
    {
      title: ['Champagne for the Caretaker', 'Šampanské pre správcu', 'Šampaňské pro správce'],
      genre: 'comedy',
      year: 2023,
      countries: 'SK',
      minutes: 96,
      description: [
        'The owner of a luxury hotel swaps places with the caretaker. Only one of them wants to swap back.',
        'Majiteľ luxusného hotela si vymení miesto so správcom. Späť chce len jeden z nich.',
        'Majitel luxusního hotelu si vymění místo se správcem. Zpátky chce jen jeden z nich.',
      ],
    },
    'xx.unknown.app',
  ),
  partnerFilm(2003, 'VOYO', {
    title: ['Five Minutes After the Wedding', 'Päť minút po svadbe', 'Pět minut po svatbě'],
    genre: 'romance',
    year: 2024,
    countries: 'CZ, SK',
    minutes: 99,
    description: [
      'They said yes. Then a letter arrived that should have come the day before.',
      'Povedali si áno. Potom prišiel list, ktorý mal doraziť o deň skôr.',
      'Řekli si ano. Pak přišel dopis, který měl dorazit o den dřív.',
    ],
  }),
  partnerFilm(
    3001,
    'CANALPLUS',
    {
      title: ['The Iron Orchard', 'Železný sad', 'Železný sad'],
      genre: 'drama',
      year: 2024,
      countries: 'PL, FR',
      minutes: 128,
      description: [
        'A steel town loses its furnace. A mother of four plants the first tree in its place.',
        'Oceliarske mesto príde o svoju pec. Matka štyroch detí na jej mieste zasadí prvý strom.',
        'Ocelářské město přijde o svou pec. Matka čtyř dětí na jejím místě zasadí první strom.',
      ],
    },
    'com.canalplus.demo',
  ),
  partnerFilm(3002, 'CANALPLUS', {
    title: ['Midnight Derby', 'Polnočné derby', 'Půlnoční derby'],
    genre: 'football',
    year: 2023,
    countries: 'PL',
    minutes: 88,
    description: [
      'Two clubs, one stadium and a blackout in the eighty-ninth minute.',
      'Dva kluby, jeden štadión a výpadok prúdu v osemdesiatej deviatej minúte.',
      'Dva kluby, jeden stadion a výpadek proudu v osmdesáté deváté minutě.',
    ],
  }),
];
