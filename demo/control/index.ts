/*
 * Lets tests steer the back end over HTTP: read or clear the request log, add or clear rules, set
 * the clock, reset the data and look at the state. A request is matched by its method and exact
 * path, and its action gets the parsed body. Actions report a bad request by throwing, and the
 * handler turns that into an answer.
 */
import type { Backend } from '../backend.ts';
import { type Answer, Refused } from '../server/answer.ts';
import { parseBody } from '../server/body.ts';
import { ControlFault, checkNames, readObject, readOptional } from './fault.ts';
import { reset } from './reset.ts';
import { readRule } from './rules.ts';

/** The guide counts its days from 2020 on. */
const FIRST_MOMENT = Date.UTC(2020, 1, 1);
const LAST_MOMENT = Date.UTC(2100, 0, 1);

type Action = (backend: Backend, body: unknown) => object;

const ACTIONS: Readonly<Record<string, Action>> = {
  'GET /requests': (backend) => backend.requests.list(),
  'DELETE /requests': (backend) => {
    backend.requests.clear();
    return { ok: true };
  },
  'POST /rules': (backend, body) => ({
    ok: true,
    rules: backend.rules.add(readRule(readObject(body))),
  }),
  'DELETE /rules': (backend) => {
    backend.rules.clear();
    return { ok: true };
  },
  'POST /clock': setClock,
  'POST /reset': reset,
  'GET /state': (backend) => ({
    now: backend.clock.now(),
    size: backend.size,
    ...backend.viewers.describe(),
  }),
};

export async function handleControl(
  backend: Backend,
  method: string,
  path: string,
  readBody: () => Promise<string>,
): Promise<Answer> {
  const route = `${method} ${path}`;
  try {
    // The body is read and parsed before the action is looked up, for every method.
    const body = parseBody(await readBody());
    const action = Object.hasOwn(ACTIONS, route) ? ACTIONS[route] : undefined;
    if (!action) throw new ControlFault(`There is no ${route} here`);
    return { status: 200, body: action(backend, body) };
  } catch (fault) {
    // Only faults of the request become a 400 with their message; anything else is an error of the
    // program and goes on to the caller.
    if (!(fault instanceof ControlFault || fault instanceof Refused)) throw fault;
    return { status: 400, body: { error: fault.message } };
  }
}

function setClock(backend: Backend, body: unknown): object {
  const values = readObject(body);
  checkNames(values, ['now']);
  // Null brings back real time. A missing "now" is not the same: it reaches the check below and is
  // refused.
  if (values.now === null) backend.clock.reset();
  else {
    const now = readOptional(values, 'now', 'number');
    // Written as a negated range so that NaN fails it as well.
    if (now === undefined || !(now >= FIRST_MOMENT && now <= LAST_MOMENT)) {
      throw new ControlFault('"now" must be null or a moment from 2020-02-01 to 2100-01-01 in ms');
    }
    backend.clock.set(now);
  }
  return { ok: true, now: backend.clock.now() };
}
