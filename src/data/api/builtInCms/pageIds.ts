/** Document ids of the CMS: the menus name the pages by them. */
export const PAGE_IDS = {
  homeMobile: 'M42Xy1OuDPlyMQPRmGdh',
  homeWeb: 'lYuQeEqFYSC69kdYGJM4',
  recordingsMobile: 'yTSLi4nPjR67S6iSN6l1',
  recordingsWeb: 'ZIpdcOd58lQhK8ZBSnHj',
  moviesAndSeries: 'w2db04q8T0roJWHgqzII',
  documentaries: 'iYsw3MRPB9Y5B8ApXYLp',
  freeSport: 'lXubJ6ASHQnLxKhWrGoZ',
  settings: 'lN4nTlVdi9LGyIC4f68D',
  watchTvTablet: 'vPWeVFpfGIIImY2CRRH2',
  watchTvWeb: 'O9pHAt9pdOkt9QhiRA7Y',
  voyo: 'uLIhCokrPNwMGo9LZVoh',
  canalPlus: 'Ybbz7cj6eqmi27p4F0zq',
} as const;
