import { createScriptedPrimetime, type PrimetimeScript } from '@/platform/primetime/scripted';
import type { Asset } from '../../../guards/asset';
import type { PrimetimeSdk } from '../primetimeFlow';
import { createPrimetimeSession } from '../primetimeSession';

export const CONFIGURATION = {
  requestorId: 'tavelo',
  tierOneMvpds: [{ id: 'harbour', logoUrl: 'https://tv.test/harbour.png' }, { id: 'northline' }],
};

export const createFilm = (id: string, system = 'mpaa') =>
  ({
    id,
    title: `Film ${id}`,
    type: 'movie',
    ageClassification: { indicators: [{ system, label: 'PG' }] },
  }) as unknown as Asset;

/** A session whose answers wait until the test lets them come, in an order of its choice. */
export function createScriptedSession(changes?: Partial<PrimetimeScript & PrimetimeSdk>) {
  const answers: (() => void)[] = [];
  const deliver = (answer: () => void) => void answers.push(answer);
  const sdk = Object.assign(createScriptedPrimetime({ deliver }), changes);
  const session = createPrimetimeSession(sdk);
  /** Lets everything come that is on its way, with all that follows. */
  function settle(): void {
    for (let answer = answers.shift(); answer; answer = answers.shift()) answer();
  }
  function start(): void {
    session.actions.initialiseAdobePrimetimeSDK(CONFIGURATION);
    settle();
  }
  return { ...session, ...session.actions, sdk, answers, settle, start };
}
