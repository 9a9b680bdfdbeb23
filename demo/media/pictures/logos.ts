/*
 * Builds channel logos and wordmarks as SVG text on a ground of 480 x 270. A hash of the first
 * word of a channel's name settles colours, lettering and layout, so a name gets the same logo
 * each time. The mark comes from a word in the whole name, or from the hash if none fits. Words
 * are first fitted to the room they have, which gives the width needed to centre them, and then
 * drawn as outlines.
 */
import { darken, lighten, mix } from '../art/colour.ts'
import { hashText } from '../art/random.ts'
import { circle, linear, n, path, polygon, rect } from '../art/svg.ts'
import type { Drawing } from './artwork.ts'
import { type FontName, textOutline, textWidth } from './fonts.ts'

const WIDTH = 480
const HEIGHT = 270
const MIDDLE = HEIGHT / 2

/** Bright enough for the dark pages, strong enough for white letters on top. */
const COLOURS = ['#ff5a4f', '#ff8a1f', '#f5b400', '#3ecf8e', '#16b8a6', '#2aa8ff', '#4c7dff', '#8b6cff', '#d65cf0', '#ff4f8b'] as const

/** Marks of 100 x 100 around 0,0. */
type Mark = (colour: string, second: string) => string

/**
 * Places copies evenly around 0,0: six of them stand at 0, 60, 120 degrees and so on. The index
 * lets the caller alternate colours.
 */
const spin = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => `<g transform="rotate(${n((i * 360) / count)})">${draw(i)}</g>`).join('')

/**
 * Each mark gets its main colour first and the second one for details. Later shapes cover earlier
 * ones, so their order within a mark matters.
 */
const MARKS: Readonly<Record<string, Mark>> = {
  play: (a, b) => `${path('M-50-42C-50-50-42-54-34-50L44-8C52-4 52 4 44 8L-34 50C-42 54-50 50-50 42Z', a)}${path('M-50 0L44-8C52-4 52 4 44 8L-34 50C-42 54-50 50-50 42Z', b)}`,
  petals: (a, b) => spin(6, (i) => path('M0-6C-20-22-18-44 0-50 18-44 20-22 0-6Z', i % 2 ? a : b)),
  // Each line is four half waves of 24, from -48 to 48; every t mirrors the bend before it.
  waves: (a, b) => [-26, 0, 26].map((y, i) => `<path d="M-48 ${y}q12-22 24 0t24 0 24 0 24 0" fill="none" stroke="${i === 1 ? b : a}" stroke-width="13" stroke-linecap="round"/>`).join(''),
  arcs: (a, b) => [48, 31, 14].map((r, i) => `<path d="M${-r} 26A${r} ${r} 0 0 1 ${r} 26" fill="none" stroke="${i === 1 ? b : a}" stroke-width="12" stroke-linecap="round"/>`).join(''),
  ball: (a, b) => `${circle(0, 0, 50, a)}<path d="M-46-18C-10-8 20 14 34 37M-18-46C-8-10 14 20 46 20" fill="none" stroke="${b}" stroke-width="9"/>`,
  peaks: (a, b) => polygon([[-52, 42], [-14, -36], [24, 42]], a) + polygon([[-6, 42], [24, -10], [54, 42]], b),
  compass: (a, b) => `<circle r="45" fill="none" stroke="${a}" stroke-width="10"/>${polygon([[-10, 10], [22, -28], [10, 10]], b)}${polygon([[-10, -10], [-22, 28], [10, 10]], a)}`,
  leaf: (a, b) => `${path('M-40 44C-54-20-10-52 48-48 52 10 20 54-40 44Z', a)}<path d="M-44 50C-20 10 4-10 28-26" fill="none" stroke="${b}" stroke-width="8" stroke-linecap="round"/>`,
  smile: (a, b) => `${circle(0, 0, 50, a)}${circle(-17, -12, 7, b)}${circle(17, -12, 7, b)}<path d="M-25 12Q0 40 25 12" fill="none" stroke="${b}" stroke-width="9" stroke-linecap="round"/>`,
  // Ten corners in steps of 36 degrees, with radius 52 for even and 23 for odd ones. Corner 0 lies
  // at 0,-52, so a tip points up.
  star: (a, b) => polygon(Array.from({ length: 10 }, (_, i) => [Math.sin((i * Math.PI) / 5) * (i % 2 ? 23 : 52), -Math.cos((i * Math.PI) / 5) * (i % 2 ? 23 : 52)] as [number, number]), a, `stroke="${a}" stroke-width="6" stroke-linejoin="round"`) + circle(0, 0, 9, b),
  house: (a, b) => `${path('M-48 0L0-46 48 0V8H36V46H-36V8H-48Z', a)}${path('M-10 46V18C-10 6 10 6 10 18V46Z', b)}`,
  column: (a, b) => `${path('M-48-24L0-50 48-24V-16H-48Z', a)}${[-34, -7, 20].map((x) => rect(x, -8, 14, 42, b)).join('')}${rect(-48, 38, 96, 12, a)}`,
  mask: (a, b) => `${path('M-46-40H46C50 20 30 50 0 50S-50 20-46-40Z', a)}<path d="M-28-14q10-12 20 0M8-14q10-12 20 0M-20 14Q0 34 20 14" fill="none" stroke="${b}" stroke-width="8" stroke-linecap="round"/>`,
  record: (a, b) => `${circle(0, 0, 50, a)}${circle(0, 0, 20, b)}${circle(0, 0, 6, a)}`,
  moon: (a, b) => `${path('M14-50A50 50 0 1 0 46 24 40 40 0 0 1 14-50Z', a)}${circle(34, -24, 8, b)}`,
  // All bars stand on y = 46: the one of 92 starts at -46.
  bars: (a, b) => [-42, -18, 6, 30].map((x, i) => rect(x, 46 - [42, 92, 64, 78][i]!, 16, [42, 92, 64, 78][i]!, i % 2 ? b : a, 'rx="5"')).join(''),
  speech: (a, b) => `${path('M-50-40H34C44-40 50-34 50-24V12C50 22 44 28 34 28H-4L-28 50V28H-34C-44 28-50 22-50 12Z', a)}${[-26, 0, 26].map((x) => circle(x, -6, 7, b)).join('')}`,
  loop: (a, b) => `<path d="M-4 0C-20 26-50 24-50 0S-20-26-4 0" fill="none" stroke="${a}" stroke-width="15"/><path d="M-4 0C14 26 46 24 46 0S14-26-4 0" fill="none" stroke="${b}" stroke-width="15"/>`,
  drum: (a, b) => `${rect(-42, -26, 84, 62, a, 'rx="10"')}${path('M-42-14L-21 24 0-14 21 24 42-14', 'none', `stroke="${b}" stroke-width="7"`)}${rect(-46, -36, 92, 15, b, 'rx="7"')}`,
  one: (a) => `${circle(0, 0, 50, a)}${path('M-15-14L9-30V32', 'none', 'stroke="#ffffff" stroke-width="15" stroke-linecap="round" stroke-linejoin="round"')}`,
  two: (a) => `${circle(0, 0, 50, a)}${path('M-19-12C-18-36 21-36 20-11 19 6-6 14-20 29H21', 'none', 'stroke="#ffffff" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"')}`,
  lens: (a, b) => spin(6, (i) => path('M-6-48A48 48 0 0 1 38-30L6-10Z', i % 2 ? a : b)),
}

/** By a word of the name; houses with many channels differ by it. */
const MARK_OF_WORD: readonly (readonly [RegExp, keyof typeof MARKS])[] = [
  [/^first$/i, 'one'], [/^second$/i, 'two'],
  [/sport|arena|motor/i, 'ball'], [/children|junior|soldier|family/i, 'smile'], [/news|info|regio/i, 'bars'], [/world|compass/i, 'compass'],
  [/travel|peaks/i, 'peaks'], [/nature|wild|garden/i, 'leaf'], [/film|cinema|kino/i, 'lens'], [/music|vinyl/i, 'record'], [/folk/i, 'drum'],
  [/late|quiet|crime/i, 'moon'], [/history|chronos/i, 'column'], [/home|hearth/i, 'house'], [/comedy|giggle|members/i, 'mask'],
  [/talk|plaza|direct/i, 'speech'], [/loop/i, 'loop'], [/shorts|box/i, 'play'], [/extra|gold/i, 'star'], [/series/i, 'petals'],
]
/**
 * For names without a telling word. Changing the number or order of entries here, in COLOURS or in
 * FACES gives existing channels another look, as they are chosen by remainder.
 */
const ABSTRACT = ['play', 'petals', 'waves', 'arcs', 'peaks', 'lens', 'star'] as const

const FACES: readonly { font: FontName; upperCase: boolean; spacing: number }[] = [
  { font: 'heavy', upperCase: false, spacing: -0.02 },
  { font: 'plain', upperCase: true, spacing: 0.06 },
  { font: 'tall', upperCase: true, spacing: 0.03 },
  { font: 'round', upperCase: false, spacing: 0 },
  { font: 'plain', upperCase: false, spacing: -0.01 },
]
/** Height of capitals as a share of the size. */
const CAPITALS = 0.7

/**
 * Text as it will be shown, with the size and width that were found for it.
 */
interface Word {
  text: string
  font: FontName
  spacing: number
  size: number
  width: number
}

/**
 * Measures the text at size 1 and scales it up, which relies on the width growing evenly with the
 * size. Text 4 wide at size 1 in a room of 314 gets 78.5, unless the largest size is smaller.
 * Capitals are made before measuring because they change the width.
 */
function fitWord(text: string, face: (typeof FACES)[number], width: number, largest: number): Word {
  const { font, spacing } = face
  const shown = face.upperCase ? text.toUpperCase() : text
  const size = Math.min(largest, width / textWidth(shown, font, 1, spacing))
  return { text: shown, font, spacing, size, width: textWidth(shown, font, size, spacing) }
}

/**
 * The given middle is that of the capitals, so the baseline lies 0.35 of the size lower: size 100
 * around 135 stands on 170.
 */
const drawWord = ({ text, font, size, spacing }: Word, x: number, middle: number, fill: string) =>
  path(textOutline(text, font, size, x, middle + (size * CAPITALS) / 2, spacing), fill)

/** A channel's logo: its mark and its name, on transparent ground. */
export function drawChannelLogo(name: string): Drawing {
  // Only the first word is hashed, so channels of one house share colours and lettering and differ
  // by mark and second line.
  const [brand = name, ...rest] = name.split(' ')
  const seed = hashText(brand)
  const colour = COLOURS[seed % COLOURS.length] as string
  // The step is 2, 3 or 4 places, so the two colours differ. Seed 17 takes colour 7 and then (17 +
  // 2 + 2) % 10 = 1.
  const second = COLOURS[(seed + 2 + (seed % 3)) % COLOURS.length] as string
  // Face, mark and layout each read the seed from a higher bit, so they don't simply follow the
  // colour.
  const face = FACES[(seed >>> 4) % FACES.length] as (typeof FACES)[number]
  // The first entry that fits wins: "Kino Sport" gets the ball, as sport stands before kino.
  const symbol = MARK_OF_WORD.find(([word]) => word.test(name))?.[1] ?? (ABSTRACT[(seed >>> 8) % ABSTRACT.length] as string)
  // Each name in MARK_OF_WORD and ABSTRACT must be a key of MARKS. The keys are plain strings to
  // the compiler, so a misspelt one shows only when the mark is called.
  const mark = MARKS[symbol] as Mark
  // Only the first layout draws the suffix, so names of several words have to use it.
  const layout = rest.length ? 0 : (seed >>> 11) % 3
  const draw = [besideMark, underMark, inBadge][layout] as typeof besideMark
  const body = draw({ brand, suffix: rest.join(' '), mark, colour, second, face })
  return { width: WIDTH, height: HEIGHT, body, usualWidth: WIDTH, isTransparent: true }
}

interface LogoParts {
  brand: string
  suffix: string
  mark: Mark
  colour: string
  second: string
  face: (typeof FACES)[number]
}

/**
 * Marks are 100 wide around their own centre, so x and y say where that centre goes, and a size of
 * 124 is a scale of 1.240.
 */
const put = (mark: string, x: number, y: number, size: number) =>
  `<g transform="translate(${n(x)} ${n(y)}) scale(${(size / 100).toFixed(3)})">${mark}</g>`

function besideMark({ brand, suffix, mark, colour, second, face }: LogoParts): string {
  const size = 124
  const gap = 26
  // Leaves 314 for the words; the last 16 become a margin of at least 8 on either side.
  const room = WIDTH - size - gap - 16
  const first = fitWord(brand, face, room, suffix ? 92 : 112)
  const below = suffix ? fitWord(suffix, { font: 'plain', upperCase: false, spacing: 0.01 }, room, 58) : undefined
  // Centres mark and words as one block, by the wider line. With lines of 200 and 150, left is
  // (480 - 124 - 26 - 200) / 2 = 65 and the words start at 215.
  const left = (WIDTH - size - gap - Math.max(first.width, below?.width ?? 0)) / 2
  const x = left + size + gap
  return (
    put(mark(colour, second), left + size / 2, MIDDLE, size) +
    drawWord(first, x, below ? MIDDLE - 31 : MIDDLE, '#ffffff') +
    (below ? drawWord(below, x + 2, MIDDLE + 40, lighten(colour, 0.25)) : '')
  )
}

/**
 * The mark reaches from 19 to 157, and capitals of the largest size begin near 187, so the two
 * don't touch.
 */
function underMark({ brand, mark, colour, second, face }: LogoParts): string {
  const word = fitWord(brand, face, WIDTH - 60, 82)
  return put(mark(colour, second), WIDTH / 2, 88, 138) + drawWord(word, (WIDTH - word.width) / 2, 216, '#ffffff')
}

function inBadge({ brand, mark, colour, face }: LogoParts): string {
  const word = fitWord(brand, face, 270, 100)
  // 140 in front of the word for the mark and 38 behind it. With the word at most 270 wide, the
  // badge stays within 448 of the 480.
  const width = word.width + 178
  const left = (WIDTH - width) / 2
  // The id must match the url(#badge) of the rectangle below.
  const fill = linear('badge', [[0, lighten(colour, 0.12)], [1, mix(colour, darken(colour, 0.35), 0.7)]], [0, 0, 1, 1])
  return (
    `<defs>${fill}</defs>${rect(left, 62, width, 146, 'url(#badge)', 'rx="36"')}` +
    put(mark('#ffffff', mix(colour, '#ffffff', 0.45)), left + 76, MIDDLE, 84) +
    drawWord(word, left + 140, MIDDLE, '#ffffff')
  )
}

/** Own marks of the service, its packages and partners. */
export function drawWordmark(name: string, note = ''): Drawing {
  const seed = hashText(name)
  const colour = name === 'tavelo' ? '#ff6a3d' : (COLOURS[seed % COLOURS.length] as string)
  // With a note the most is 300 + 22 + 130 = 452, which still fits the width.
  const word = fitWord(name, { font: 'heavy', upperCase: false, spacing: -0.03 }, note ? 300 : 400, 132)
  const tail = note ? fitWord(note, { font: 'light', upperCase: false, spacing: 0 }, 130, 132) : undefined
  const left = (WIDTH - word.width - (tail ? tail.width + 22 : 0)) / 2
  // The bar under the word is at most 92 long and never longer than the word.
  const body =
    drawWord(word, left, MIDDLE, '#ffffff') +
    (tail ? drawWord(tail, left + word.width + 22, MIDDLE, lighten(colour, 0.2)) : '') +
    rect(left + 4, MIDDLE + word.size * 0.5, Math.min(word.width, 92), 11, colour, 'rx="5"')
  return { width: WIDTH, height: HEIGHT, body, usualWidth: WIDTH, isTransparent: true }
}
