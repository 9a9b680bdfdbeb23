// Makes everything in platformAssets: `node scripts/artwork/index.ts [icons] [fonts] [pictures]`.
import { drawIcons } from './drawIcons.ts';
import { cutFonts } from './fonts.ts';
import { APP_ICONS } from './pictures/appIcons.ts';
import { drawOnboarding } from './pictures/onboarding.ts';
import { SCREENS } from './pictures/screens.ts';
import { writePicture } from './writePicture.ts';

const PARTS: Readonly<Record<string, () => Promise<void>>> = {
  icons: drawIcons,
  fonts: cutFonts,
  pictures: async () => {
    for (const picture of [...SCREENS, ...APP_ICONS, ...(await drawOnboarding())])
      await writePicture(picture);
  },
};

const chosen = process.argv.slice(2);
for (const [name, make] of Object.entries(PARTS)) {
  if (!chosen.length || chosen.includes(name)) await make();
}
