import type { Backend } from '../backend.ts'
import type { CatalogueSize } from '../data/types.ts'
import type { Answer } from '../server/answer.ts'
import { ControlFault, checkNames, readOptional } from './fault.ts'
import { readRule } from './rules.ts'

/** The guide counts its days from 2020 on. */
const FIRST_MOMENT = Date.UTC(2020, 1, 1)
const LAST_MOMENT = Date.UTC(2100, 0, 1)

type Action = (backend: Backend, body: unknown) => object

const ACTIONS: Readonly<Record<string, Action>> = {
  'GET /requests': (backend) => backend.requests.list(),
  'DELETE /requests': (backend) => {
    backend.requests.clear()
    return { ok: true }
  },
  'POST /rules': (backend, body) => ({ ok: true, rules: backend.rules.add(readRule(readObject(body))) }),
  'DELETE /rules': (backend) => {
    backend.rules.clear()
    return { ok: true }
  },
  'POST /clock': setClock,
  'POST /reset': reset,
  'GET /state': (backend) => ({ now: backend.clock.now(), size: backend.size, ...backend.viewers.describe() }),
}

export function handleControl(backend: Backend, method: string, path: string, body: unknown): Answer {
  const route = `${method} ${path}`
  try {
    const action = Object.hasOwn(ACTIONS, route) ? ACTIONS[route] : undefined
    if (!action) throw new ControlFault(`There is no ${route} here`)
    return { status: 200, body: action(backend, body) }
  } catch (fault) {
    if (!(fault instanceof ControlFault)) throw fault
    return { status: 400, body: { error: fault.message } }
  }
}

function readObject(body: unknown): Record<string, unknown> {
  if (typeof body !== 'object' || body === null || Array.isArray(body)) {
    throw new ControlFault('The body must be a JSON object')
  }
  return { ...body }
}

function setClock(backend: Backend, body: unknown): object {
  const values = readObject(body)
  checkNames(values, ['now'])
  if (values.now === null) backend.clock.reset()
  else {
    const now = readOptional(values, 'now', 'number')
    if (now === undefined || !(now >= FIRST_MOMENT && now <= LAST_MOMENT)) {
      throw new ControlFault('"now" must be null or a moment from 2020-02-01 to 2100-01-01 in ms')
    }
    backend.clock.set(now)
  }
  return { ok: true, now: backend.clock.now() }
}

function reset(backend: Backend, body: unknown): object {
  const values = body === null ? {} : readObject(body)
  checkNames(values, ['size', 'account'])
  const size = readOptional(values, 'size', 'string')
  const account = readOptional(values, 'account', 'string')
  if (size !== undefined && !isSize(size)) throw new ControlFault('"size" must be tiny, default or large')
  if (account === undefined) backend.reset(size)
  else {
    if (!backend.viewers.resetAccount(account)) throw new ControlFault(`There is no account "${account}"`)
    backend.forgetTest()
  }
  return { ok: true, size: backend.size }
}

export function isSize(text: string): text is CatalogueSize {
  return text === 'tiny' || text === 'default' || text === 'large'
}
