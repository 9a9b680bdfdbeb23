export const ERROR_TYPES_E08 = 'maximum number of concurrent streams reached';
export const ERROR_TYPES_E21 = 'PRODUCTS_MISMATCH_BLOCKED';

/** Why there is no stream; `code` names the text that explains it. */
export interface StreamFailure {
  name?: string;
  code?: string;
  message?: string;
  [detail: string]: unknown;
}

export const readMessage = (failure: unknown): string =>
  typeof failure === 'object' && failure !== null && 'message' in failure
    ? String(failure.message)
    : String(failure);

export function formatFailure(failure: unknown): StreamFailure {
  const message = readMessage(failure);
  const details = typeof failure === 'object' ? failure : null;
  if (message === ERROR_TYPES_E21) return { message, code: 'E21' };
  // The message of an error is no part of its spread.
  const record = { code: 'F00', ...details, message };
  return message === ERROR_TYPES_E08 ? { ...record, code: 'E08' } : record;
}
