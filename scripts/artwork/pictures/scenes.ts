// What the pictures of the introduction show, each in a field of its own.
import { circle, path, rect } from '../../../demo/media/art/svg.ts';
import { COLOURS } from '../brand.ts';
import { OWN_ICONS } from '../ownIcons.ts';
import {
  box,
  channelLogo,
  glow,
  icon,
  lettering,
  placed,
  poster,
  type Show,
  shaded,
  shadow,
  still,
} from './parts.ts';
import { bar, device, LINE, MORE_SHOWS, PANEL, progress, roundButton, SHOWS } from './props.ts';

/** Width and height that the scenes are drawn in; only the wall of posters fills any shape. */
export const SCENE_FIELD = 1000;

/** Television set, tablet and phone show the same match. */
export async function everywhere(): Promise<string> {
  // The three rectangles have the shapes of their devices, about 16:9, 3:2 and 1:2; the same still
  // is cropped to fit each.
  const screen = await device(SHOWS.match, [90, 150, 820, 461], 18);
  const tablet = await device(SHOWS.match, [88, 530, 440, 293], 20);
  const phone = await device(SHOWS.match, [640, 430, 224, 448], 30);
  const stand = shaded(
    [
      [0, '#3A3440'],
      [1, '#141117'],
    ],
    (fill) => path('M430 620H570L586 690H414Z', fill) + box(350, 686, 300, 12, 6, fill),
  );
  // The sign is 3.1 sizes wide, so the middle of its text lies at 1.55 sizes.
  const live = (x: number, y: number, size: number) =>
    box(x, y, size * 3.1, size * 1.5, size * 0.4, COLOURS.accent) +
    lettering('LIVE', x + size * 1.55, y + size * 1.1, size, LINE, 'middle');
  // Each device is followed by its own controls, so that a device further in front covers those
  // behind. Tablet and phone hide both ends of the television's progress bar, and its knob at
  // 590.72 shows in the gap between them. The equal share of 0.62 puts the three at the same
  // moment.
  return (
    stand +
    screen +
    live(122, 262, 22) +
    progress(122, 570, 756, 0.62) +
    tablet +
    progress(114, 792, 388, 0.62, 6) +
    icon('pause-rounded', 308, 676, 92) +
    phone +
    progress(662, 838, 180, 0.62, 5) +
    icon('pause-rounded', 752, 654, 84)
  );
}

/** Each evening further back looks this much smaller, and its edge stands out by this much. */
const SHRINK = 0.885;
/**
 * Distance between the top edges of the two nearest evenings; it shrinks by the same factor
 * further back.
 */
const STEP_BACK = 58;

/** Seven evenings, one behind the other, and the way back to them. */
export async function sevenDays(): Promise<string> {
  // From the furthest back to the front, since later ones are painted over earlier ones.
  const evenings: Show[] = [
    SHOWS.news,
    SHOWS.village,
    SHOWS.record,
    SHOWS.planet,
    SHOWS.castle,
    SHOWS.harbour,
    SHOWS.mountains,
  ];
  let art = '';
  for (const [i, show] of evenings.entries()) {
    const back = evenings.length - 1 - i;
    const scale = SHRINK ** back;
    const [w, h] = [760 * scale, 428 * scale];
    // The steps back add up as a geometric series, 58 + 58 * 0.885 and so on. The front evening
    // has its top at 372, the next at 314, the third at about 262.7 and the seventh at about 110,
    // so the stack stays within the field.
    const [x, y] = [500 - w / 2, 372 - (STEP_BACK * (1 - SHRINK ** back)) / (1 - SHRINK)];
    art += shadow(x, y, w, h, 26 * scale, 26 * scale);
    art += await still(show, [x, y, w, h], 26 * scale);
    // The veil gets denser with distance, from 0.155 on the second evening to 0.53 on the last;
    // the front one has none.
    if (back)
      art += box(
        x,
        y,
        w,
        h,
        26 * scale,
        '#08060A',
        `opacity="${(0.08 + back * 0.075).toFixed(3)}"`,
      );
    art += box(
      x,
      y,
      w,
      h,
      26 * scale,
      'none',
      `stroke="#fff" stroke-opacity=".2" stroke-width="${2 * scale}"`,
    );
  }
  // Ends with the front evening at 372 + 428 = 800 and shares its radius, so the shade does not
  // show beyond the lower corners.
  const shade = shaded(
    [
      [0, '#000', 0],
      [1, '#000', 0.75],
    ],
    (fill) => box(120, 600, 760, 200, 26, fill),
  );
  const arrow = `<path d="M-32-30A44 44 0 1 1-44 4" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round"/><path d="M-36-54V-26H-8" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>`;
  return (
    art +
    shade +
    progress(164, 748, 672, 0.34, 9) +
    roundButton(
      500,
      600,
      92,
      placed(arrow, 500, 604, 1.12) + lettering('7', 500, 624, 56, LINE, 'middle'),
    )
  );
}

/** A programme being recorded above the shelf of what is kept already. */
export async function recording(): Promise<string> {
  const main = await device(SHOWS.road, [110, 110, 780, 439], 24);
  // The number is the share already watched: 0.55 fills 134.2 of the bar's 244.
  const shelf: [Show, number][] = [
    [SHOWS.kitchen, 1],
    [SHOWS.city, 0.55],
    [SHOWS.forest, 0.2],
  ];
  let rows = '';
  for (const [i, [show, seen]] of shelf.entries()) {
    // A step of 268 is a width of 244 and a gap of 24. The third still ends at 890, level with the
    // right edge of the main picture.
    const x = 110 + i * 268;
    rows += shadow(x, 640, 244, 137, 16, 14) + (await still(show, [x, 640, 244, 137], 16));
    rows += `<g color="#fff">${placed(OWN_ICONS.recordOn, x + 196, 650, 1.5)}</g>`;
    rows += bar(x, 796, 244, 7, LINE, 0.2) + bar(x, 796, 244 * seen, 7, COLOURS.accent);
  }
  const button = `${circle(780, 520, 62, LINE)}${circle(780, 520, 50, COLOURS.accent)}${circle(780, 520, 24, LINE)}`;
  return (
    main +
    bar(150, 500, 470, 9, LINE, 0.28) +
    bar(150, 500, 300, 9, COLOURS.accent) +
    lettering('20:15', 150, 474, 34) +
    rows +
    glow(780, 520, 190, COLOURS.accent, 0.5) +
    shadow(718, 458, 124, 124, 62, 18) +
    button
  );
}

const CHANNELS = ['First', 'Film', 'Sport', 'News', 'World'];
/**
 * Index into both `CHANNELS` and `airing` of the row being moved.
 */
const LIFTED = 2;

/** One's own list of channels while one of them is being moved up. */
export async function ownOrder(): Promise<string> {
  // Matches `CHANNELS` by position, so both lists must be reordered together.
  const airing = [SHOWS.harbour, SHOWS.castle, SHOWS.match, SHOWS.news, SHOWS.forest];
  const row = async (i: number, y: number, isLifted: boolean) => {
    const w = 800;
    const name = CHANNELS[i] ?? '';
    return (
      (isLifted ? shadow(100, y, w, 132, 24, 34) : '') +
      box(
        100,
        y,
        w,
        132,
        24,
        isLifted ? '#33283A' : PANEL,
        isLifted
          ? `stroke="${COLOURS.accent}" stroke-width="4"`
          : 'stroke="#fff" stroke-opacity=".07" stroke-width="2"',
      ) +
      (await still(airing[i] ?? SHOWS.news, [116, y + 16, 178, 100], 12)) +
      (await channelLogo(name, [322, y + 18, 170, 96])) +
      bar(520, y + 46, 150, 12, LINE, 0.55) +
      bar(520, y + 74, 96, 12, LINE, 0.22) +
      icon(
        isLifted || i < LIFTED ? 'favorite-rounded' : 'favorite-outline-rounded',
        748,
        y + 66,
        50,
        isLifted || i < LIFTED ? COLOURS.accent : '#8A8190',
      ) +
      icon('drag-handle-rounded', 836, y + 66, 56, isLifted ? LINE : '#8A8190')
    );
  };
  let art = '';
  // The lifted row leaves a dashed outline in its place and is added after the loop, so that it
  // lies over its neighbours.
  for (const [i, y] of [110, 262, 414, 566, 718].entries()) {
    art +=
      i === LIFTED
        ? box(
            100,
            y,
            800,
            132,
            24,
            '#000',
            'opacity=".35" stroke="#fff" stroke-opacity=".25" stroke-width="2" stroke-dasharray="10 10"',
          )
        : await row(i, y, false);
  }
  // At y = -66 a row 132 high has its middle at 0, and the shift by -500 does the same across.
  // Only then does the outer call turn it about its own middle instead of swinging it away.
  return art + placed(placed(await row(LIFTED, -66, true), -500, 0), 500, 468, 1.05, -2.6);
}

/** Films and series as far as one can see. */
export async function posterWall(w: number, h: number): Promise<string> {
  // A remainder in JavaScript keeps the sign of the number divided, so the index below gets 15
  // times the length added. For column -5 and line -3 that is -78 + 285 = 207, which gives show
  // 17. Columns below -18 would become negative again.
  const shows = [...Object.values(SHOWS), ...MORE_SHOWS];
  const [tileW, tileH, gap] = [250, 375, 22];
  // Half the diagonal is enough columns to each side however the wall is turned. For 810 by 1620
  // that is 905.6 / 272, rounded up to 4, and one more to spare: 11 columns.
  const reach = Math.ceil(Math.hypot(w, h) / 2 / (tileW + gap)) + 1;
  let art = '';
  for (let column = -reach; column <= reach; column++) {
    for (let line = -3; line <= 3; line++) {
      // With 19 posters these steps keep equal ones far apart.
      const show = shows[(column * 15 + line + shows.length * 15) % shows.length] as Show;
      const x = column * (tileW + gap) - tileW / 2;
      // Odd columns hang 170 lower than even ones. For negative odd columns the remainder is -1,
      // which counts as true as well, so the pattern goes on to the left.
      const y = line * (tileH + gap) - tileH / 2 + (column % 2 ? 130 : -40);
      art += await poster(show, [x, y, tileW, tileH], 16);
    }
  }
  return placed(art, w / 2, h * 0.36, 1, -11) + rect(0, 0, w, h, '#0A0509', 'opacity=".12"');
}
