/** Marked stretches of a video. */
export const TIMELINE_EVENT_TYPE = { CREDITS: 'credits', RECAP: 'recap', INTRO: 'intro' } as const;
