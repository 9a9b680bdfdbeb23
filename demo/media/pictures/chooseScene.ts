/*
 * Picks the scene to draw from a title, its genre and a seed. Words of the title are tried first,
 * then the genre, then a general set, and the first rule that matches gives a list of scenes. The
 * seed chooses within that list by remainder, so the same three inputs give the same scene.
 * Nothing is stored between calls.
 */
import type { SceneName } from './scenes/index.ts';

/** The first line that fits a title or its genre (in English) decides what is drawn. */
const BY_TITLE: readonly (readonly [RegExp, readonly SceneName[]])[] = [
  [/lighthouse/, ['lighthouse']],
  [/harbour|port\b|ferry|container/, ['harbour', 'pier', 'lighthouse']],
  [/sea\b|sail|buoy|island|coast|captain|bay\b|ocean|swim/, ['sailing', 'lighthouse', 'pier']],
  [/desert|salt & sand|caravan/, ['desert']],
  [/mountain|ridge|peak|summit|alp|climb|trail/, ['mountains', 'lake']],
  [/river|lake|water|fish/, ['lake', 'sailing']],
  [/forest|wood\b|woods|oak|bark|wolves|wolf/, ['forest', 'mountains']],
  [/garden|flower|meadow|green fingers/, ['garden']],
  [/castle|king|queen|knight|fortress|crown/, ['castle']],
  [/planet|space|star\b|stars|moon|orbit|signal/, ['space']],
  [/road|drive|motor|journey|carriage|lane/, ['road', 'street']],
  [/umbrella|street|midnight|shadow/, ['street', 'skyline']],
  [/bakery|baker|kitchen|dinner|recipe|pot\b/, ['kitchen', 'pop']],
  [/city|cities|tram|night shift|roof/, ['skyline', 'street']],
];

/**
 * Patterns match anywhere in the genre, so the narrower must stand first: "science fiction" also
 * fits /science/. A scene listed twice gets twice the share of seeds.
 */
const BY_GENRE: readonly (readonly [RegExp, readonly SceneName[]])[] = [
  [/morning/, ['skyline', 'kitchen', 'garden', 'feast']],
  [/news/, ['newsroom']],
  [/talk/, ['armchairs', 'newsroom']],
  [/cook/, ['feast', 'kitchen', 'feast']],
  [/home|garden/, ['garden', 'village', 'kitchen']],
  [/quiz/, ['quiz']],
  [/entertain/, ['stage', 'quiz']],
  [/music/, ['record', 'stage']],
  [/football/, ['stadium']],
  [/sport/, ['stadium', 'peloton', 'track', 'slope']],
  [/child|cartoon|animat/, ['balloons', 'village', 'balloons']],
  [/family/, ['balloons', 'village', 'castle', 'garden']],
  [/science fiction/, ['space']],
  [/science/, ['space', 'contours']],
  [/travel/, ['desert', 'sailing', 'mountains', 'savannah', 'road', 'lake']],
  [/mountains/, ['mountains', 'slope', 'lake']],
  [/nature/, ['savannah', 'forest', 'lake', 'mountains']],
  [/histor/, ['castle', 'portrait', 'village']],
  [/culture/, ['portrait', 'record', 'contours', 'stage']],
  [/documentary/, ['savannah', 'forest', 'contours', 'mountains', 'lake', 'castle']],
  [/crime|thriller/, ['street', 'forest', 'skyline', 'street', 'harbour']],
  [/comedy/, ['pop', 'pop', 'road']],
  [/roman/, ['pier', 'portrait', 'lake']],
  [/adventure/, ['sailing', 'desert', 'mountains', 'castle']],
  [/adult/, ['skyline', 'street']],
  [/short/, ['portrait', 'pop', 'contours', 'road', 'pier']],
];
/**
 * Must not be empty, as a remainder by 0 is NaN and would find no scene.
 */
const ANYTHING: readonly SceneName[] = [
  'portrait',
  'mountains',
  'lake',
  'pier',
  'skyline',
  'street',
  'road',
  'lighthouse',
  'village',
];
/** These keep to their set, whatever words their titles play with. */
const KEEPS_SET = /news|talk|quiz|music|sport|football|cook|entertain|morning|child|cartoon|garden/;

/**
 * The seed has to be a whole number of 0 or more. "City roofs" without a genre fits /city/, and
 * seed 5 gives 5 % 2 = 1, so 'street'.
 */
export function chooseScene(title: string, genre: string, seed: number): SceneName {
  const fits = (rules: typeof BY_TITLE, text: string) =>
    rules.find(([words]) => words.test(text))?.[1];
  // The patterns are in lower case and have no i flag.
  const kind = genre.toLowerCase();
  // "Lighthouse" with the genre "News" skips the title rules and ends in the newsroom.
  const byTitle = KEEPS_SET.test(kind) ? undefined : fits(BY_TITLE, title.toLowerCase());
  const choice = byTitle ?? fits(BY_GENRE, kind) ?? ANYTHING;
  return choice[seed % choice.length] as SceneName;
}
