import type { GoogleCastClient } from './types';

/** Browsers cast by themselves. */
export const googleCast: GoogleCastClient | undefined = undefined;
