/** Fields of a failure, as the middleware sends them or as they are made here. */
interface ConnectorErrorRecord {
  status: number;
  success: false;
  errorCode: string;
  errorMessage: string;
  developerMessage: string;
  userSide: boolean;
  localizedMessage: string;
  errorClass: string;
  errorChecked: boolean;
  stackTrace: string;
  cause: string;
  stackTraceString: string;
  url: string;
  entireErrorMessage: unknown;
}

/** What the records of successes and of failures have in common. */
const COMMON = {
  developerMessage: '',
  userSide: false,
  localizedMessage: '',
  errorClass: '',
  errorChecked: false,
  stackTrace: '',
  cause: '',
  stackTraceString: '',
};

const EMPTY = { ...COMMON, success: false, url: '', entireErrorMessage: undefined } as const;

/** Names that a record from outside must not write on the error object. */
const RESERVED = new Set(['name', 'message', 'stack', '__proto__', 'constructor', 'toString']);

/** Addresses can hold PINs and codes, so they stay out of every log and every stored copy. */
const HIDDEN = new Set(['url', 'entireErrorMessage']);

/** The one error of every request. Further fields of the middleware's record pass through. */
export class ConnectorError extends Error {
  readonly status!: number;
  readonly success!: false;
  readonly errorCode!: string;
  readonly errorMessage!: string;
  readonly developerMessage!: string;
  readonly userSide!: boolean;
  readonly localizedMessage!: string;
  readonly errorClass!: string;
  readonly errorChecked!: boolean;
  readonly stackTrace!: string;
  readonly stackTraceString!: string;
  readonly url!: string;
  readonly entireErrorMessage!: unknown;

  constructor(record: Partial<ConnectorErrorRecord> & Record<string, unknown>) {
    const text = (value: unknown) => (value === undefined || value === null ? '' : String(value));
    const errorCode = text(record.errorCode);
    const errorMessage = text(record.errorMessage);
    super(errorMessage || text(record.localizedMessage) || errorCode);
    this.name = 'ConnectorError';
    const fields = { ...EMPTY, status: 0, ...record, success: false, errorCode, errorMessage };
    for (const [key, value] of Object.entries(fields)) {
      if (RESERVED.has(key)) continue;
      Object.defineProperty(this, key, {
        value,
        enumerable: !HIDDEN.has(key),
        writable: true,
        configurable: true,
      });
    }
  }
}

export function createErrorResponse(
  status: number,
  errorCode: string,
  url: string,
  errorMessage: string,
  entireErrorMessage?: unknown,
): ConnectorError {
  return new ConnectorError({ status, errorCode, url, errorMessage, entireErrorMessage });
}

/** For what was asked by a user who has signed in or out since. Never reported, of no interest to the next one. */
export const sessionChanged = () => createErrorResponse(0, 'SESSION_CHANGED', '', '');

/** Base of the failures that the client itself finds in a request. */
export const errorResponseMock = {
  ...EMPTY,
  status: 400,
  errorCode: 'Bad Request',
  errorMessage: 'QueryParams must be filled out',
  userSide: true,
  localizedMessage: 'QueryParams must be filled out',
} as const satisfies ConnectorErrorRecord;

/** What an answer without a body counts as. */
export const successResponseMock = {
  ...COMMON,
  status: 200,
  success: true,
  errorCode: '',
  errorMessage: '',
} as const;
