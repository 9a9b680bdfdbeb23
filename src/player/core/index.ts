export * from './adsManager';
export * from './constants';
export type * from './engineDriver';
export { type EngineOptions, NativePlayer } from './nativePlayer';
export type * from './playerInstance';
export type * from './types';
