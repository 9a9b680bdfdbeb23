export type { ShakaSurface as PlayerSurface } from './shaka/shakaSurface';
