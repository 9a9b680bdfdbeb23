// The five pictures of the introduction. The app writes a title over the lower quarter of each.
import type { Picture } from '../writePicture.ts';
import { placed } from './parts.ts';
import { everywhere, ownOrder, posterWall, recording, SCENE_FIELD, sevenDays } from './scenes.ts';
import { echoes, footing, type Light, stage } from './stage.ts';

/**
 * The two drawings work in different spaces. `hero` draws in a square field of its own, which
 * `draw` then scales and places, while `ground` is given the picture's width and height and has to
 * cover them itself.
 */
interface Scene {
  lights: Light[];
  hero?: () => Promise<string>;
  ground?: (w: number, h: number) => Promise<string>;
}

/**
 * The place in this list gives the step number in the file names, so moving a scene renames its
 * pictures.
 */
const SCENES: Scene[] = [
  {
    hero: everywhere,
    lights: [
      { x: 0.5, y: 0.3, reach: 0.6, strength: 0.42 },
      { x: 0, y: 0.9, reach: 0.5, colour: '#1F5BFF', strength: 0.16 },
    ],
  },
  {
    hero: sevenDays,
    lights: [
      { x: 0.5, y: 0.2, reach: 0.55, colour: '#7A35E8', strength: 0.4 },
      { x: 0.8, y: 0.6, reach: 0.5, strength: 0.24 },
    ],
  },
  {
    hero: recording,
    lights: [
      { x: 0.7, y: 0.35, reach: 0.55, strength: 0.42 },
      { x: 0.1, y: 0.1, reach: 0.45, colour: '#FF7A3D', strength: 0.16 },
    ],
  },
  { ground: posterWall, lights: [] },
  {
    hero: ownOrder,
    lights: [
      { x: 0.2, y: 0.2, reach: 0.6, strength: 0.36 },
      { x: 0.9, y: 0.5, reach: 0.5, colour: '#5B2BB8', strength: 0.34 },
    ],
  },
];

/**
 * `heroSize` is a share of the width, `heroMiddle` and `footing` are shares of the height. On the
 * phone 810 * 1.14 makes the hero 923.4 wide with its left edge at -56.7, so its field runs over
 * both sides.
 */
const FORMS = {
  phone: {
    width: 810,
    height: 1620,
    heroSize: 1.14,
    heroMiddle: 0.465,
    footing: 0.64,
    file: (i: number) => `onboarding-Mobile_step${i}_image`,
  },
  tablet: {
    width: 1440,
    height: 1080,
    heroSize: 0.68,
    heroMiddle: 0.47,
    footing: 0.64,
    file: (i: number) => `onboarding-${i}-Tablet_image`,
  },
} as const;

async function draw(
  form: keyof typeof FORMS,
  { lights, hero, ground }: Scene,
  index: number,
): Promise<Picture> {
  const { width, height, heroSize, heroMiddle, footing: from, file } = FORMS[form];
  // SVG paints in the order of the text, so the order of these additions is the order of depth:
  // the ground covers lights and planes, the footing darkens the ground, and the hero stands
  // undimmed above the footing.
  let body =
    stage(width, height, lights) + echoes(height * 0.3, Math.max(width * 1.2, height * 0.75), 0.16);
  if (ground) body += await ground(width, height);
  body += footing(width, height, from);
  if (hero) {
    const size = width * heroSize;
    body += placed(
      await hero(),
      (width - size) / 2,
      height * heroMiddle - size / 2,
      size / SCENE_FIELD,
    );
  }
  return {
    file: `runtime/images/${file(index + 1)}.png`,
    width,
    height,
    body,
    isOpaque: true,
    colours: 256,
  };
}

export async function drawOnboarding(): Promise<Picture[]> {
  const pictures: Picture[] = [];
  for (const [index, scene] of SCENES.entries()) {
    pictures.push(await draw('phone', scene, index), await draw('tablet', scene, index));
  }
  return pictures;
}
