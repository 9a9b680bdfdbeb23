/** A request's failure, or anything else that was thrown. */
export interface FailureRecord {
  errorCode?: string | number;
  localizedMessage?: string;
  errorMessage?: string;
  message?: string;
  errorString?: string;
  /** Of the HTTP answer. */
  status?: number;
  /** What came in place of an answer of the middleware, where the failure is of a token request. */
  entireErrorMessage?: unknown;
  /** The middleware refused to renew the token. */
  isTokenRefresh?: boolean;
  /** An earlier attempt of the same request was left without an answer. */
  isRepeated?: boolean;
  /** Only a part of the request was refused; the rest is done. */
  isPartial?: boolean;
}

/** A caught value as a record. */
export const toFailure = (error: unknown): FailureRecord =>
  typeof error === 'object' && error !== null ? error : { errorMessage: String(error ?? '') };
