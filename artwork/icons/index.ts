// Draws the icons of the app: `node scripts/artwork/index.ts`.
import { drawIcons } from './drawIcons.ts';

await drawIcons();
