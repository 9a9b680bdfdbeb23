export { createShakaDriver as createDriver } from './shaka/shakaDriver';
