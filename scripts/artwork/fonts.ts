import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { basename } from 'node:path';
import subsetFont from 'subset-font';
import { writeAsset } from './writePicture.ts';

const { resolve } = createRequire(import.meta.url);

const PACKAGES = '@expo-google-fonts';
const FILES = [
  'hanken-grotesk/300Light/HankenGrotesk_300Light.ttf',
  'hanken-grotesk/400Regular/HankenGrotesk_400Regular.ttf',
  'hanken-grotesk/500Medium/HankenGrotesk_500Medium.ttf',
  'hanken-grotesk/600SemiBold/HankenGrotesk_600SemiBold.ttf',
  'hanken-grotesk/700Bold/HankenGrotesk_700Bold.ttf',
  'hanken-grotesk/900Black/HankenGrotesk_900Black.ttf',
  'roboto/700Bold/Roboto_700Bold.ttf',
];
const LICENCES = ['hanken-grotesk', 'roboto'];

/** Letters of the languages of central and western Europe, with the signs that texts use. */
const RANGES = [
  [0x20, 0x7e],
  [0xa0, 0x17f],
  [0x218, 0x21b],
  [0x2010, 0x2027],
  [0x2030, 0x203a],
  [0x20ac, 0x20ac],
  [0x2122, 0x2122],
  [0x2190, 0x2193],
  [0x2212, 0x2212],
] as const;

const LETTERS = RANGES.flatMap(([first, last]) =>
  Array.from({ length: last - first + 1 }, (_, i) => String.fromCodePoint(first + i)),
).join('');

const readFont = (file: string) => readFile(resolve(`${PACKAGES}/${file}`));

/** The app loads all its fonts before the first page, so they hold no letters that nobody reads. */
export async function cutFonts(): Promise<void> {
  for (const file of FILES) {
    const font = await subsetFont(await readFont(file), LETTERS, { targetFormat: 'truetype' });
    await writeAsset(`runtime/fonts/${basename(file).replace(/_\d+/, '-')}`, font);
  }
  for (const name of LICENCES) {
    await writeAsset(`runtime/fonts/${name}.licence.txt`, await readFont(`${name}/LICENSE_FONT`));
  }
}
