/*
 * Builds three poster-like scenes as strings of SVG markup, appended from back to front, so the
 * order of the statements decides what covers what. One scene clips another complete scene to the
 * outline of a head, one sets a large object from a table on a burst of rays, and one lays out a
 * turntable in multiples of its radius. Positions, choices and sizes come mainly from the canvas
 * dice, so adding or moving a roll changes whatever is rolled after it. On wide canvases the main
 * subject may shift sideways; on others it stays in the centre.
 */
import { darken, lighten, mix } from '../../drawing/colour.ts';
import { createDice } from '../../drawing/random.ts';
import { circle, ellipse, n, path, polygon, rect } from '../../drawing/svg.ts';
import type { Canvas } from '../canvas.ts';
import { skyline } from './city.ts';
import { forest, mountains } from './nature.ts';
import { sailing } from './water.ts';

/** Head and shoulders from the side, looking right; 0,0 is between neck and chest. */
const WOMAN =
  'M-250 330C-245 190-190 130-92 84-70 72-66 40-72 8-150-10-196-70-196-160-196-284-118-362-6-362 84-362 136-304 140-226 141-206 136-196 142-180 150-158 172-130 176-116 178-106 168-102 156-98 154-88 160-82 160-74 160-66 150-64 150-60 154-54 156-48 152-40 146-28 154-18 148-2 142 16 112 18 78 12 62 10 54 22 52 42 50 66 62 82 92 96 168 128 212 200 222 330Z';
/**
 * Drawn in the same frame as the other outline, with its base at y = 330 as well, so that one
 * placement fits both.
 */
const MAN =
  'M-270 330C-262 196-206 150-112 108-88 96-84 66-90 24-136-24-158-88-154-168-148-282-74-342 24-338 104-334 146-286 148-222 149-202 144-192 150-174 160-148 182-118 184-106 186-96 174-92 162-90 160-80 168-72 166-62 165-56 156-54 156-50 162-42 164-36 158-28 152-18 162 2 150 20 140 36 106 34 74 24 60 22 54 40 56 62 60 90 84 102 118 114 190 142 236 216 244 330Z';

/** A life inside a head: a landscape seen through the outline of a person. */
export function portrait(c: Canvas): string {
  const { w, h, dice, grade } = c;
  // The scene is only chosen here. It takes its own rolls later, when it is called inside the
  // clipped group.
  const inside = dice.pick([mountains, forest, sailing, skyline]);
  const paper = mix(lighten(grade.low, 0.5), '#f6efe2', 0.5);
  // The outlines are nearly 700 units high, so this fits them to 95% of the canvas height, or less
  // on narrow canvases. For 1600 by 900 the scale is 900 / 700 * 0.95, about 1.22.
  const scale = (Math.min(w * 1.2, h) / 700) * 0.95;
  const x = w * (w > h ? dice.between(0.36, 0.64) : 0.5);
  const flip = dice.chance(0.5) ? -1 : 1;
  const outline = dice.chance(0.5) ? WOMAN : MAN;
  // The offset of 326 is slightly less than the outline's base at 330, so the shoulders end just
  // below the canvas and leave no gap. A flip of -1 mirrors the figure through a negative
  // horizontal scale.
  const place = `translate(${n(x)} ${n(h - 326 * scale)}) scale(${(scale * flip).toFixed(3)} ${scale.toFixed(3)})`;
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear([
      [0, paper],
      [1, mix(paper, grade.low, 0.55)],
    ]),
  );
  // Adding flip * 120 moves the disc towards the side the face looks to, whichever way the head is
  // turned.
  art += circle(x + flip * 120, h * 0.4, Math.min(w, h) * 0.42, mix(grade.accent, paper, 0.25));
  // The transform sits on the clipping path and not on the group, so the inner scene keeps canvas
  // coordinates and is neither scaled nor mirrored with the head.
  art += `<clipPath id="head"><path transform="${place}" d="${outline}"/></clipPath><g clip-path="url(#head)">${inside(c)}</g>`;
  // A fixed seed keeps the specks' pattern the same from picture to picture and leaves the canvas
  // dice alone. Subtracting flip puts them behind the head.
  const specks = createDice(4);
  for (let i = 0; i < 26; i++)
    art += circle(
      x - flip * specks.between(130, 420) * scale,
      h * specks.between(0.12, 0.7),
      specks.between(1.5, 7),
      grade.near,
      'opacity=".35"',
    );
  return art;
}

/**
 * Colours come in as arguments so that the same drawing can serve as both the object and its
 * shadow. The result is centred on 0,0 and the caller moves it into place.
 */
type Prop = (c: Canvas, main: string, second: string, ink: string) => string;

/** Things that comedies are about, drawn large around 0,0. */
const PROPS: Prop[] = [
  // A cup with a storm in it.
  (_c, main, second, ink) =>
    `<path d="M150-40C260-60 260 100 130 92" fill="none" stroke="${main}" stroke-width="34"/>${path('M-180-80H180C180 90 120 170 0 170S-180 90-180-80Z', main)}${ellipse(0, -80, 180, 44, lighten(main, 0.3))}${ellipse(0, -76, 156, 32, ink)}${ellipse(0, 196, 250, 28, second)}${path('M-60-150q-40-50 0-100t0-100M0-150q-40-50 0-100t0-100M60-150q-40-50 0-100t0-100', 'none', `stroke="${second}" stroke-width="14" stroke-linecap="round"`)}${path('M-150 10H150', 'none', `stroke="${second}" stroke-width="20" stroke-dasharray="24 22"`)}`,
  // An umbrella turned by the wind.
  (_c, main, second, ink) =>
    `<g transform="rotate(-18)">${rect(-6, -60, 12, 300, ink)}<path d="M0 236C0 286 66 286 62 234" fill="none" stroke="${ink}" stroke-width="14" stroke-linecap="round"/>${path('M-250-20C-230-190-110-260 0-260S230-190 250-20C210-56 160-56 125-20 90-56 36-56 0-20-36-56-90-56-125-20-160-56-210-56-250-20Z', main)}${path('M-125-20C-120-150-50-240 0-260 50-240 120-150 125-20 90-56 36-56 0-20-36-56-90-56-125-20Z', second)}${path('M0-260L-6-290H6Z', ink)}</g>`,
  // A bicycle.
  (_c, main, second, ink) =>
    `<g fill="none" stroke="${ink}" stroke-width="15" stroke-linejoin="round" stroke-linecap="round">${circle(-175, 90, 118, 'none')}${circle(175, 90, 118, 'none')}<path d="M-175 90L-70-80H110L0 90ZM-70-80L0 90M110-80L175 90M110-80L92-140H150M-70-80L-86-130" stroke="${main}" stroke-width="20"/></g>${path('M-140-136H-40C-40-110-120-112-140-136Z', ink)}${circle(0, 90, 26, second)}${path('M96-70H196V0H112Z', second)}${circle(126, -78, 24, lighten(main, 0.4))}${circle(164, -84, 28, main)}`,
  // A telephone off the hook.
  (_c, main, second, ink) =>
    `${path('M-190 170C-190 20-130-50-70-70H70C130-50 190 20 190 170Z', main)}${circle(0, 60, 82, second)}${Array.from({ length: 9 }, (_, i) => circle(Math.cos(i * 0.62 + 2.2) * 56, 60 + Math.sin(i * 0.62 + 2.2) * 56, 12, ink)).join('')}${circle(0, 60, 22, main)}<g transform="rotate(-14)">${path('M-220-150C-220-240 220-240 220-150L210-96H120L112-140C60-160-60-160-112-140L-120-96H-210Z', ink)}</g><path d="M-190 150q-60 20-60-20t-50-10t-40 40" fill="none" stroke="${ink}" stroke-width="11"/>`,
  // A goose with a scarf.
  (_c, main, second, ink) =>
    `${path('M-30 60C-60-60-50-180 10-230 50-262 118-240 116-190L112-160C90-150 66-160 56-150 36-90 60-20 120 20 190 66 190 170 70 190H-90C-220 190-280 90-300 20-220 40-130 10-30 60Z', '#fffaf0')}${path('M108-208L186-180 110-162Z', main)}${circle(78, -204, 9, ink)}${path('M-46-62C-10-40 30-40 62-64L66-24C30 0-10 0-46-22Z', main)}${path('M-30-30L-70 90-20 100 0-20Z', main)}${path('M-200 60C-140 140-20 150 40 90-40 100-130 90-200 60Z', mix('#fffaf0', second, 0.4))}${path('M-60 188V250H-96M20 188V250H-16', 'none', `stroke="${main}" stroke-width="15"`)}`,
];

export function pop(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const ground = mix(grade.low, grade.accent, 0.12);
  const [x, y] = [w * (w > h ? dice.between(0.4, 0.6) : 0.5), h * 0.46];
  let art = rect(0, 0, w, h, ground);
  for (let i = 0; i < 18; i++) {
    // Each ray fills the first half of its 20 degree share, so ray 0 covers 0 to 10 degrees and
    // the ground shows from 10 to 20.
    const [a, b] = [(i / 18) * 6.2832, ((i + 0.5) / 18) * 6.2832];
    art += polygon(
      [
        [x, y],
        [x + Math.cos(a) * 2200, y + Math.sin(a) * 2200],
        [x + Math.cos(b) * 2200, y + Math.sin(b) * 2200],
      ],
      mix(ground, grade.middle, 0.42),
    );
  }
  // The smaller disc covers all but a rim 32 units wide of the larger one.
  art +=
    circle(x, y, 372, lighten(grade.low, 0.55)) +
    circle(x, y, 340, mix(grade.high, grade.middle, 0.35));
  const prop = dice.pick(PROPS);
  // The prop is drawn twice: first with black arguments, shifted by 14 and 18, then in colour on
  // top. The shadow's opacity is on its group, so overlapping parts do not add up.
  art += `<g transform="translate(${n(x + 14)} ${n(y + 18)})" opacity=".2">${prop(c, '#000000', '#000000', '#000000')}</g><g transform="translate(${n(x)} ${n(y)})">${prop(c, grade.accent, lighten(grade.low, 0.6), darken(grade.near, 0.1))}</g>`;
  for (let i = 0; i < 44; i++) {
    const angle = dice.next() * 6.28;
    // Starting at 410 keeps confetti off the disc of radius 372: the largest dot reaches 13
    // inwards and a strip about 26, less than the gap of 38.
    const far = dice.between(410, 950);
    const [px, py] = [x + Math.cos(angle) * far, y + Math.sin(angle) * far];
    const colour = dice.pick([grade.accent, grade.near, lighten(grade.low, 0.6), grade.high]);
    // A strip turns about its own corner at px, py. It takes a roll for the angle where a dot
    // takes one for the radius.
    art += dice.chance(0.5)
      ? circle(px, py, dice.between(5, 13), colour)
      : rect(
          px,
          py,
          24,
          9,
          colour,
          `transform="rotate(${n(dice.next() * 180)} ${n(px)} ${n(py)})"`,
        );
  }
  return art;
}

/** Music: a record, a sound wave and the light of a small club. */
export function record(c: Canvas): string {
  const { w, h, dice, grade } = c;
  const [x, y] = [w * (w > h ? dice.between(0.3, 0.7) : 0.5), h * 0.46];
  const r = Math.min(w, h) * 0.37;
  const ink = darken(grade.near, 0.25);
  let art = rect(
    0,
    0,
    w,
    h,
    c.linear(
      [
        [0, grade.high],
        [0.6, grade.middle],
        [1, grade.low],
      ],
      [0, 0, 1, 1],
    ),
  );
  // Rings get wider, thinner and fainter: the first has radius 1.2 r, stroke 9 and opacity 0.3,
  // the last 2.88 r, 3 and 0.09.
  for (let i = 0; i < 7; i++)
    art += circle(
      x,
      y,
      r * (1.2 + i * 0.28),
      'none',
      `stroke="${grade.light}" stroke-width="${n(9 - i)}" opacity="${(0.3 - i * 0.035).toFixed(2)}"`,
    );
  // Bars stand 26 apart and are 15 wide. A width of 1600 gives 62, the last starting at 1590 and
  // running off the edge.
  const bars = Math.round(w / 26);
  for (let i = 0; i < bars; i++) {
    // The sine shapes the random heights into waves. Its factor runs from 0.35 to 1.35, so a bar
    // measures between 7 and about 284 and stretches equally above and below its centre line.
    const height = (20 + dice.next() * 190) * (0.35 + Math.abs(Math.sin(i * 0.35)));
    art += rect(
      i * 26 + 4,
      h * 0.86 - height / 2,
      15,
      height,
      i % 5 ? grade.light : grade.accent,
      'rx="7" opacity=".75"',
    );
  }
  art += circle(x + 14, y + 20, r, '#000000', 'opacity=".25"') + circle(x, y, r, ink);
  // Grooves run from 0.42 r to about 0.94 r, which keeps them between the label at 0.36 r and the
  // rim.
  for (let i = 0; i < 15; i++)
    art += circle(
      x,
      y,
      r * (0.42 + i * 0.037),
      'none',
      `stroke="${mix(ink, grade.light, 0.16)}" stroke-width="1.6"`,
    );
  // Two opposite wedges make the sheen. They meet at the centre, so the label has to be painted
  // after them to hide their points.
  for (const turn of [0, 180])
    art += `<path transform="rotate(${turn - 35} ${n(x)} ${n(y)})" d="M${n(x)} ${n(y)}L${n(x + r * 0.97)} ${n(y - r * 0.16)}A${n(r)} ${n(r)} 0 0 1 ${n(x + r * 0.97)} ${n(y + r * 0.16)}Z" fill="${grade.light}" opacity=".16"/>`;
  art +=
    circle(x, y, r * 0.36, grade.accent) +
    circle(x, y, r * 0.25, 'none', `stroke="${lighten(grade.low, 0.5)}" stroke-width="6"`) +
    circle(x, y, r * 0.045, lighten(grade.low, 0.5));
  // The arm comes last because it lies over the record. Its tip is about 0.8 r from the centre,
  // within the grooves, and the two discs at its upper end cover the start of the line.
  return (
    art +
    `<path d="M${n(x + r * 1.18)} ${n(y - r * 0.95)}L${n(x + r * 1.02)} ${n(y + r * 0.1)}L${n(x + r * 0.62)} ${n(y + r * 0.5)}" fill="none" stroke="${lighten(grade.low, 0.6)}" stroke-width="15" stroke-linejoin="round" stroke-linecap="round"/>` +
    circle(x + r * 1.18, y - r * 0.95, 34, lighten(grade.low, 0.6)) +
    circle(x + r * 1.18, y - r * 0.95, 15, ink)
  );
}
