export type { ExpoSurface as PlayerSurface } from './expo/expoSurface';
