/**
 * Holds the errors for data that does not fit a guard, one for models and one for answers of an
 * API. Both write the problems into the message and keep them as a list in `errors`.
 */
export const ApiGuardTypeErrorName = 'ApiTypeGuardError';

const describe = (subject: string, guardName: string, problems: string[]) =>
  `${subject} Responsible guard is '${guardName}Guard'. \n\n Details: \n ${problems.join('\n\n')}`;

export class ModelTypeGuardError extends Error {
  readonly errors: string[];

  constructor(problems: string[], guardName: string, modelName: string) {
    super(describe(`Connot create '${modelName}'. Data are in wrong shape.`, guardName, problems));
    this.name = 'ModelTypeGuardError';
    this.errors = problems;
  }
}

/** Queries hold login names and codes. */
const dropQuery = (address: string) => address.replace(/[?#].*/s, '');

export class ApiTypeGuardError extends Error {
  readonly errors: string[];
  /**
   * The `!` is needed because the constructor sets this through `defineProperty`, which TypeScript
   * does not count as an assignment.
   */
  readonly rejectedPayload!: unknown;

  constructor(problems: string[], guardName: string, address: string, rejectedPayload: unknown) {
    // Messages end up in logs, so `/themes?code=1` is written as `/themes`.
    const subject = `Api response from '${dropQuery(address)}' has a wrong shape.`;
    super(describe(subject, guardName, problems));
    this.name = ApiGuardTypeErrorName;
    this.errors = problems;
    // Hidden from logs, which write what can be enumerated.
    Object.defineProperty(this, 'rejectedPayload', { value: rejectedPayload, enumerable: false });
  }
}
