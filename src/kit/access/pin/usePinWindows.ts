import { useEffect, useState } from 'react';
import { MINUTE_IN_MS } from '../../constants/sharedConstants';
import type { Profile } from '../../guards/profile';
import type { AreScopesValidated } from './pinProtectionContext';

/** For how many minutes each scope stays open after a PIN. */
export type ScopeMinutes = Readonly<Record<string, number | null | undefined>>;

interface Validation {
  time: number;
  /** Up to when the timer has come since: windows that end before are over, whatever the clock says. */
  passed: number;
}

/** Platforms fire a longer timer at once. */
const LONGEST_TIMER = 2 ** 31 - 1;

const getNow = ({ passed }: Validation) => Math.max(Date.now(), passed);

/** The time until which scopes stay open, shortest first; those without a time are left out. */
const listEnds = ({ time }: Validation, minutes: readonly (number | null | undefined)[]) =>
  minutes
    .filter((value) => typeof value === 'number' && value !== 0)
    .map((value) => time + Number(value) * MINUTE_IN_MS)
    .sort((one, other) => one - other);

/** Remembers when a PIN was accepted, for one profile and as long as the provider stands. */
export function usePinWindows(minutes: ScopeMinutes, profile: Profile | null) {
  const [validation, setValidation] = useState<Validation>();
  const [knownProfile, setKnownProfile] = useState(profile);
  // While drawing, so that the next profile never sees what the one before had opened.
  if (knownProfile !== profile) {
    setKnownProfile(profile);
    setValidation(undefined);
  }

  useEffect(() => {
    if (!validation) return;
    const now = getNow(validation);
    const end = listEnds(validation, Object.values(minutes)).find((one) => one > now);
    if (end === undefined) return;
    const passed = Math.min(end, now + LONGEST_TIMER);
    const timer = setTimeout(() => setValidation({ ...validation, passed }), passed - now);
    return () => clearTimeout(timer);
  }, [validation, minutes]);

  const arePinScopesValidated: AreScopesValidated = (scopes) => {
    if (!validation) return false;
    const [end] = listEnds(
      validation,
      scopes.map((scope) => minutes[scope]),
    );
    return end !== undefined && end > getNow(validation);
  };
  const updateLastValidationTime = () => setValidation({ time: Date.now(), passed: 0 });
  return { arePinScopesValidated, updateLastValidationTime };
}
