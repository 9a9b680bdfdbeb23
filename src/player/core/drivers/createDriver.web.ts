export { loadShaka as prepareEngine } from './shaka/loadShaka';
export { createShakaDriver as createDriver } from './shaka/shakaDriver';
