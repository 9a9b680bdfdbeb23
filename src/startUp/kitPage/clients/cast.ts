/*
 * Picks the real cast client where the platform has one and a scripted one elsewhere, then steers
 * the scripted one by the script chosen in the session. Receivers and refusals change only when
 * `followCastScript` is called, while the subscription below looks the script up afresh at each
 * notification.
 */
import { SECOND } from '@/base/time/units';
import { googleCast } from '@/platform/googleCast';
import {
  type CastScript,
  createScriptedCast,
  SCRIPTED_RECEIVERS,
} from '@/platform/googleCast/scripted';
import { session } from '../state/session';

const TIME_UNTIL_BREAK = 15 * SECOND;

interface Script extends Partial<CastScript> {
  isBreaking?: boolean;
}

/** What the receivers around do, where there are no real ones. */
export const CAST_SCRIPTS: Record<string, Script> = {
  'Three receivers, two of one model': {},
  'None is around': { devices: [] },
  'The living room refuses': { refusedDeviceId: 'living-room' },
  'Each session breaks after 15 seconds': { isBreaking: true },
};
export const FIRST_CAST_SCRIPT = Object.keys(CAST_SCRIPTS)[0] ?? '';

/** Nothing on phones that look for real receivers. */
export const scriptedCast = googleCast ? undefined : createScriptedCast();
export const cast = googleCast ?? scriptedCast;
// For the console and for journeys: `developmentCast.breakSession()`.
Object.assign(globalThis, { developmentCast: cast });

const findScript = (): Script =>
  CAST_SCRIPTS[session.get().trial.castScript ?? FIRST_CAST_SCRIPT] ?? {};

export function followCastScript() {
  // The default stands in only for undefined, so a script with `devices: []` keeps its empty list.
  const { devices = SCRIPTED_RECEIVERS, refusedDeviceId } = findScript();
  if (!scriptedCast) return;
  // Assigned even when undefined, which clears the refusal of the script before.
  scriptedCast.refusedDeviceId = refusedDeviceId;
  scriptedCast.setDevices(devices);
}

let timer: ReturnType<typeof setTimeout> | undefined;
scriptedCast?.subscribe(() => {
  const { isConnected } = scriptedCast.getSnapshot();
  // `!timer` allows one countdown for each session, however many notifications come while it is
  // connected.
  if (isConnected && !timer && findScript().isBreaking) {
    timer = setTimeout(scriptedCast.breakSession, TIME_UNTIL_BREAK);
  } else if (!isConnected) {
    clearTimeout(timer);
    // Without this reset the next session would find a timer set and never break.
    timer = undefined;
  }
});
