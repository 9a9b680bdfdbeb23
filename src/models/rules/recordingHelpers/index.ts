export * from './firstEpisode';
export * from './recordings';
