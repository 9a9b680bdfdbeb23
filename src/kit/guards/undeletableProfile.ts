const MEMBERS = ['canDelete', 'resolutionSteps', 'cause'] as const;

/** True for the answer that tells why a profile can't be deleted. */
export const isUndeletableProfile = (
  value: unknown,
): value is Record<(typeof MEMBERS)[number], unknown> =>
  typeof value === 'object' && value !== null && MEMBERS.every((member) => member in value);
