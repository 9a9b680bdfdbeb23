/*
 * Draws pictures for programmes as SVG: stills, posters with a title, and pictures with a message.
 * Each of the three first turns its subject into a look, meaning a scene, a colour grade and a
 * seed, by hashing the title and id, so no chance outside the subject enters the choice. The look
 * is drawn on a new canvas, and a vignette and any shade or lettering go over it. The canvas is
 * shared by these steps, and its definitions are read last, after the gradients have been asked
 * for, though they stand first in the finished body.
 */
import { darken, lighten, mix } from '../drawing/colour.ts';
import { fitText, type LetterStyle, placeText } from '../drawing/lettering.ts';
import { createDice, hashText } from '../drawing/random.ts';
import type { Drawing } from '../drawing/render.ts';
import { n, rect } from '../drawing/svg.ts';
import { type Canvas, createCanvas } from './canvas.ts';
import { chooseScene } from './chooseScene.ts';
import { blendGrades, GRADES, type Grade, type GradeName } from './grades.ts';
import { SCENES, type SceneName } from './scenes/index.ts';

export interface Subject {
  title: string;
  /**
   * Matched by patterns without regard to case, so a text that holds several genres works; a
   * missing genre counts as an empty text.
   */
  genre?: string;
  /** Tells apart what has the same title: episodes, repeats. */
  id: string;
}

interface Look {
  scene: SceneName;
  grade: Grade;
  seed: number;
}

const STILL = { width: 1600, height: 900 };
const POSTER = { width: 1000, height: 1500 };
/** How much of a poster's height the scene takes; the rest is ground for the title. */
const SCENE_SHARE = 0.84;
/** Episodes of a story show different places of it; a show keeps its set. */
const CHANGES_SCENE = /series|travel|documentary|news|cook/i;

function lookOf({ title, genre = '', id }: Subject, isStill: boolean): Look {
  // Comes from the title alone, so everything with one title shares it; the id steps in only when
  // the title is empty. The seed below also takes in the id and so differs between episodes.
  const own = hashText(`${title || id}`);
  const seed = hashText(`${title} ${id}`);
  // Only a still whose genre is in the list picks its scene by the seed. Posters go by the title,
  // so two episodes of a series get posters with the same scene.
  const scene = chooseScene(title, genre, isStill && CHANGES_SCENE.test(genre) ? seed : own);
  const { grades } = SCENES[scene] as { grades: readonly GradeName[] };
  // The unsigned shift keeps the index from being negative, and the different shifts take
  // different bits of the hashes. A scene must list at least one grade, or there is nothing to
  // pick.
  const main = GRADES[grades[(own >>> 5) % grades.length] as GradeName];
  const other = GRADES[grades[(seed >>> 9) % grades.length] as GradeName];
  // The weight runs from 0 to 0.29 in steps of a hundredth: a seed of 80 gives 80 >>> 3 = 10, and
  // so 0.1.
  return { scene, grade: { ...blendGrades(main, other, ((seed >>> 3) % 30) / 100) }, seed };
}

function drawLook({ scene, grade, seed }: Look, width: number, height: number): [Canvas, string] {
  const canvas = createCanvas(width, height, createDice(seed), grade);
  return [canvas, SCENES[scene].draw(canvas)];
}

/** The picture of a programme or film, 16:9, without lettering. */
export function drawStill(subject: Subject): Drawing {
  const { width, height } = STILL;
  const look = lookOf(subject, true);
  const [canvas, scene] = drawLook(look, width, height);
  // The camera has dice of its own, so its throws take nothing from those of the scene. The order
  // of the throws below counts too: swapping two of them changes existing pictures.
  const dice = createDice(look.seed ^ 0x5bd1e995);
  // Another camera position: the same studio does not give the same picture every evening.
  const zoom = dice.between(1, 1.3);
  // The zoom is at least 1, so the shift is zero or negative and the enlarged scene still covers
  // the frame. With a zoom of 1.2 the scene is 1920 wide, 320 too many, and x lies between -64 and
  // -256. For y the range is 0.55 to 0.9, which cuts more from the top than from the bottom.
  const x = width * (1 - zoom) * dice.between(0.2, 0.8);
  const y = height * (1 - zoom) * dice.between(0.55, 0.9);
  // Mirrors x to width - x. It stands before the zoom in the transform and so acts after it, on
  // the frame as a whole.
  const flip = dice.chance(0.5) ? `translate(${width} 0) scale(-1 1) ` : '';
  const camera = `<g transform="${flip}translate(${n(x)} ${n(y)}) scale(${zoom.toFixed(3)})">${scene}</g>`;
  // The vignette stays outside the camera's group, so that it is neither shifted nor enlarged with
  // the scene.
  const body = camera + vignette(canvas, 0.34);
  return { width, height, body: canvas.definitions() + body, usualWidth: 960 };
}

function vignette(c: Canvas, strength: number): string {
  const edge = darken(c.grade.near, 0.5);
  const fill = c.radial([
    [0.55, edge, 0],
    [1, edge, strength],
  ]);
  // With radii of 0.78 the ellipse reaches past the corners, which lie at about 0.91 of its
  // radius, so its rim does not show in the picture.
  return `<ellipse cx="${c.w / 2}" cy="${c.h / 2}" rx="${n(c.w * 0.78)}" ry="${n(c.h * 0.78)}" fill="${fill}"/>`;
}

const STYLES = {
  tall: { font: 'tall', upperCase: true, leading: 0.84, block: true },
  serif: { font: 'serif', leading: 0.98 },
  heavy: { font: 'heavy', upperCase: true, leading: 0.95, spacing: -0.01 },
  wide: { font: 'light', upperCase: true, leading: 1.2, spacing: 0.14 },
  round: { font: 'round', leading: 0.98 },
} satisfies Record<string, LetterStyle>;

/**
 * The first row that matches wins: "comedy drama" gets the letters of comedy. A style named twice
 * is picked more often, as "tall" is in two of three cases for crime.
 */
const STYLE_OF_GENRE: readonly (readonly [RegExp, readonly (keyof typeof STYLES)[]])[] = [
  [/child|cartoon|family/i, ['round']],
  [/comedy/i, ['round', 'heavy', 'serif']],
  [/crime|thriller|sport|adventure|football/i, ['tall', 'heavy', 'tall']],
  [/science|documentary|travel/i, ['wide', 'serif', 'tall']],
  [/drama|romantic|short|home|cook/i, ['serif', 'wide', 'serif', 'tall']],
];

/** A poster, 2:3: the scene, and the title in letters that suit its genre. */
export function drawPoster(subject: Subject, size = POSTER): Drawing {
  const { width, height } = size;
  const look = lookOf(subject, false);
  // The scene stands above the title, not behind it.
  const [canvas, scene] = drawLook(look, width, subject.title ? height * SCENE_SHARE : height);
  const options = STYLE_OF_GENRE.find(([genre]) => genre.test(subject.genre ?? ''))?.[1] ?? [
    'heavy',
    'tall',
    'serif',
  ];
  const style = STYLES[options[(look.seed >>> 7) % options.length] as keyof typeof STYLES];
  const title = subject.title ? letter(canvas, height, subject.title, style, look.seed) : '';
  const body = scene + vignette(canvas, 0.4) + title;
  return { width, height, body: canvas.definitions() + body, usualWidth: 480 };
}

function letter(c: Canvas, h: number, title: string, style: LetterStyle, seed: number): string {
  const { w, grade } = c;
  const margin = w * 0.085;
  const isRound = style.font === 'round';
  const lines = fitText(title, style, w - 2 * margin, h * 0.235, w * (style.block ? 0.24 : 0.17));
  const isLeft = !style.block && !isRound && seed % 3 === 0;
  // Decides where the text ends. On a poster 1500 high, lines of 100 in all end at 1185 + 50 =
  // 1235; from 150 on the end stays at 1260 and more lines only push the top upwards.
  const tall = lines.reduce((sum, line) => sum + line.size * style.leading, 0);
  // Short titles stand in the middle of their ground, long ones grow into the scene.
  // Below them is room for the mark of a package.
  const bottom = Math.min(h * 0.84, h * 0.79 + tall / 2);
  const at = { x: isLeft ? margin : w / 2, bottom, align: isLeft ? 'left' : 'middle' } as const;
  // Round letters are white with an outline in the ground's colour, and their ground is darkened
  // less than that of the other styles.
  const ground = darken(mix(grade.near, grade.high, 0.25), isRound ? 0.2 : 0.45);
  const outline = isRound ? { colour: ground, width: w * 0.03 } : undefined;
  const text = placeText(
    lines,
    style,
    isRound ? '#ffffff' : lighten(grade.light, 0.4),
    at,
    outline,
  );
  // Here c.h is the height of the scene and h that of the whole poster. The seam lies just inside
  // the scene, so that the ground covers its lower edge.
  const seam = c.h - 2;
  // The shade begins at least 0.17 of the height above the seam, and higher when the title does.
  // At 1500 the seam is 1258 and the shade starts at 1003, or at 780 for a text whose top is at
  // 900.
  const shadeTop = Math.min(seam - h * 0.17, text.top - h * 0.08);
  const shade = c.linear([
    [0, ground, 0],
    [0.6, ground, 0.72],
    [1, ground],
  ]);
  const rule = !isLeft ? '' : rect(margin, text.top - h * 0.014, w * 0.1, 7, grade.accent);
  // The shade ends in the solid ground colour, and the ground begins one unit above that end, so
  // no gap shows between them. The letters come last, on top of both.
  return (
    rect(0, shadeTop, w, seam - shadeTop, shade) +
    rect(0, seam - 1, w, h - seam + 1, ground) +
    text.art +
    rule
  );
}

/** A wide or high picture with a short message on it: notices, welcome slides. */
export function drawMessage(
  subject: Subject,
  message: string,
  width: number,
  height: number,
  atTop: boolean,
): Drawing {
  const look = lookOf(subject, false);
  // Scales to the area of a 1600 by 900 picture and keeps the proportions, so sizes in fixed units
  // suit any format: 1080 by 1920 is drawn as 900 by 1600. Width and height must be above zero.
  const scale = Math.sqrt((1600 * 900) / (width * height));
  const [w, h] = [width * scale, height * scale];
  const [canvas, scene] = drawLook(look, w, h);
  const ground = darken(mix(look.grade.near, look.grade.high, 0.4), 0.4);
  const shade = canvas.linear(
    atTop
      ? [
          [0, ground, 0.9],
          [0.42, ground, 0],
        ]
      : [
          [0.45, ground, 0],
          [0.8, ground, 0.9],
          [1, ground, 0.95],
        ],
  );
  const style: LetterStyle = { font: 'heavy', leading: 1.08, spacing: -0.012 };
  const room = Math.min(w * 0.82, 1000);
  const lines = fitText(message, style, room, h * 0.2, w > h ? 92 : 104);
  const tall = lines.reduce((sum, line) => sum + line.size * style.leading, 0);
  // At the top the block starts a tenth down and grows downwards; otherwise its lower end is fixed
  // and more lines grow upwards.
  const bottom = atTop ? h * 0.1 + tall : h * (w > h ? 0.82 : 0.84);
  const text = message
    ? placeText(lines, style, '#ffffff', { x: w / 2, bottom, align: 'middle' }).art
    : '';
  const body = scene + vignette(canvas, 0.3) + rect(0, 0, w, h, shade) + text;
  return { width: w, height: h, body: canvas.definitions() + body, usualWidth: width };
}
