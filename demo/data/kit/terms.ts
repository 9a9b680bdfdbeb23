/** On which terms some films are to be had: each shows another way in which the kit holds a viewer up. */
export interface Terms {
  /** What the film's record says of it. */
  change?: object;
  /** What the entitlement service answers. */
  blocker?: object;
  purchase?: 'needed' | 'unknown';
  /** What the service says in place of a stream. */
  refusal?: string;
  /** Advertisements are sewn into its stream. */
  hasAds?: true;
}

const providerOf = (level: 'login' | 'full') => ({
  externalAuthDetails: { primetime: { isProtected: true, level } },
});

const LABELS = { buy: 'To buy', sport: 'Cinema L' };

const TERMS: Readonly<Record<number, Terms>> = {
  1016: { change: { blocked: [{ reason: 'GEO' }] }, blocker: { reason: 'GEO' } },
  1017: {
    change: { assetLabel: LABELS.sport },
    blocker: {
      reason: 'SUBSCRIPTION',
      message: 'This film belongs to the package Cinema L, which is not in your subscription.',
      resolvement: { action: 'See my subscription', data: { subscriptionIds: ['cinema-l'] } },
    },
  },
  1018: { change: { assetLabel: LABELS.buy }, purchase: 'needed' },
  1019: { purchase: 'unknown' },
  1020: { change: providerOf('login') },
  1021: { change: providerOf('full') },
  1022: { change: providerOf('full') },
  1023: { change: { blocked: [{ reason: 'BLOCKED_WINDOW' }], assetLabel: 'Coming soon' } },
  1024: { refusal: 'maximum number of concurrent streams reached' },
  1026: { change: { assetLabel: 'With ads' }, hasAds: true },
  1025: { refusal: 'PRODUCTS_MISMATCH_BLOCKED' },
};

export const findTerms = (filmId: number): Terms | undefined => TERMS[filmId];

export const HELD_UP = [1016, 1017, 1019, 1024, 1025];
export const TO_BUY = 1018;
export const WITH_PROVIDER = [1020, 1021, 1022];
export const ANNOUNCED = 1023;
