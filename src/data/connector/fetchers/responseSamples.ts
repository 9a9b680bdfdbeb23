/** Sample answers of the middleware, for trying out what reads them. */
export { errorResponseMock, successResponseMock } from '@/models/failures/connectorError';

/**
 * Entries run from the newest `created` to the oldest and mix VOD with RECORDING. The two progress
 * fields of an entry agree with each other: 2,100,000 ms at 35 percent gives a running time of
 * 6,000,000 ms, or 100 minutes, and 900,000 ms at 50 percent gives 30 minutes. Change them
 * together.
 */
export const continueWatchingItemsMock = {
  items: [
    {
      type: 'VOD',
      title: 'The Long Way Home',
      imageUrl: 'https://pictures.example/long-way-home.jpg',
      created: '2024-03-05T20:15:00.000Z',
      id: 101,
      completedInPercentage: 35,
      stopTimeInMillis: 2_100_000,
    },
    {
      type: 'VOD',
      title: 'Night Shift',
      imageUrl: 'https://pictures.example/night-shift.jpg',
      created: '2024-03-04T21:40:00.000Z',
      id: 102,
      completedInPercentage: 80,
      stopTimeInMillis: 4_800_000,
    },
    {
      type: 'RECORDING',
      title: 'Evening News',
      imageUrl: 'https://pictures.example/evening-news.jpg',
      created: '2024-03-04T19:30:00.000Z',
      id: 103,
      completedInPercentage: 50,
      stopTimeInMillis: 900_000,
    },
    {
      type: 'VOD',
      title: 'Harbour Stories',
      imageUrl: 'https://pictures.example/harbour-stories.jpg',
      created: '2024-03-02T18:05:00.000Z',
      id: 104,
      completedInPercentage: 10,
      stopTimeInMillis: 300_000,
    },
    {
      type: 'VOD',
      title: 'The Last Summit',
      imageUrl: 'https://pictures.example/last-summit.jpg',
      created: '2024-03-01T22:10:00.000Z',
      id: 105,
      completedInPercentage: 95,
      stopTimeInMillis: 5_700_000,
    },
  ],
};

/**
 * `expiresIn` is a plain number, not a date. All importers get the same object, so a change made
 * by one is seen by the others.
 */
export const tokenMock = {
  accessToken: 'access',
  refreshToken: 'refresh',
  expiresIn: 123,
  type: 'string',
};
