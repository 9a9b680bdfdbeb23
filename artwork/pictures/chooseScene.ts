/*
 * Picks the name of the scene to draw for a title, from tables that pair patterns with lists of
 * scenes. The title is tried first, unless the genre keeps to its own set; then the genre is
 * tried, and a general list catches the rest. In each table the first fitting line wins, so narrow
 * patterns must stand before broad ones. The seed only chooses within the list found, so the same
 * three inputs give the same scene.
 */
import type { SceneName } from './scenes/index.ts';

/**
 * Patterns are written in lower case because they are tested against lowered text. A closing \b is
 * needed where a longer word must not fit: sea\b leaves out "season", while lake also fits
 * "lakes".
 */
type Rules = readonly (readonly [RegExp, readonly SceneName[]])[];

/** The first line that fits a title or its genre (in English) decides what is drawn. */
const BY_TITLE: Rules = [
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

/** Sports are told apart by the titles of their broadcasts. */
const BY_SPORT: Rules = [
  [/hockey/, ['iceHockey']],
  [/tennis/, ['tennis']],
  [/basketball/, ['basketball']],
  [/handball/, ['handball']],
  [/cycling|tour|stage/, ['peloton']],
  [/biathlon|ski|snow|winter/, ['slope']],
  [/run\b|athletics|marathon|sprint/, ['track']],
  [/engine|rally|motor|mud/, ['road', 'desert']],
  [/football|league|goals|match|champions|half/, ['stadium']],
];

/**
 * Order matters here: football must precede sport, and science fiction must precede science. A
 * scene listed twice is picked more often, as newsroom is for two of the four places under news.
 */
const BY_GENRE: Rules = [
  [/morning/, ['skyline', 'kitchen', 'garden', 'feast']],
  [/news/, ['newsroom', 'skyline', 'newsroom', 'harbour']],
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
 * The last resort, which must not be empty, since its length is used as a divisor.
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
const KEEPS_SET = /news|talk|quiz|music|football|cook|entertain|morning|child|cartoon|garden/;

/**
 * The seed must be a whole number of zero or more, or the index would miss the list. For the genre
 * "News" and seed 7, the title is passed over, the news line gives four scenes, and 7 % 4 = 3
 * selects harbour.
 */
export function chooseScene(title: string, genre: string, seed: number): SceneName {
  // A word counts from its beginning: no castle for "cooking", no planet for a "honeymoon".
  const find = (rules: Rules, text: string) =>
    rules.find(([words]) => new RegExp(`\\b(?:${words.source})`).test(text))?.[1];
  const kind = genre.toLowerCase();
  // A sport title that fits no line of BY_SPORT goes on to the genre and never reaches BY_TITLE.
  const titleRules = /sport/.test(kind) ? BY_SPORT : BY_TITLE;
  const byTitle = KEEPS_SET.test(kind) ? undefined : find(titleRules, title.toLowerCase());
  const choice = byTitle ?? find(BY_GENRE, kind) ?? ANYTHING;
  return choice[seed % choice.length] as SceneName;
}
