import type { FailureRecord } from '@/models/failures/errorMessage';

const TOKEN_ERRORS: readonly unknown[] = ['Forbidden', 'INVALID_TOKEN_REFRESH'];

/** The session is lost: the viewer is sent to sign in, and no dialog tells about it. */
export const isTokenError = (error?: FailureRecord | null): boolean =>
  TOKEN_ERRORS.includes(error?.errorCode);
