interface NumberedEpisode {
  data?: { episodeNumber?: number };
}

/** The episode numbered 1, or nothing. */
export function getFirstEpisode<E extends NumberedEpisode>(
  episodes: readonly E[] = [],
): E | undefined {
  return episodes.find((episode) => episode.data?.episodeNumber === 1);
}
