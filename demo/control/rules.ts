/*
 * Keeps the rules with which tests change how the back end answers. A rule is read and checked
 * once, stored in the order of arrival, and looked up for each request by mount, method, path and
 * query. The first match with times left is used and turned into a ruling: a delay, a dropped
 * connection, an answer of its own, or a mix of these. Path patterns are brought into one form on
 * reading, which the matching relies on.
 */
import type { Answer } from '../server/answer.ts';
import { SERVICES, type Service } from '../server/request.ts';
import { ControlFault, checkNames, readOptional } from './fault.ts';

interface Rule {
  method?: string;
  path: string;
  /** A text that one of the query's values holds, or the key and the value joined by "=". */
  query?: string;
  /**
   * Without it the rule has no limit.
   */
  times?: number;
  delayMs?: number;
  status?: number;
  body?: unknown;
  errorCode?: string;
  errorMessage?: string;
  localizedMessage?: string;
  drop?: boolean;
}

/** The services, and the two mounts that only a rule with the mount in its path reaches. */
export type Mount = Service | 'streams' | 'images';

/** What a matching rule wants: wait first, then give its own answer, close the connection, or go on as usual. */
interface Ruling {
  delayMs: number;
  drop: boolean;
  answer?: Answer;
}

const MOUNTS: readonly string[] = [...SERVICES, 'streams', 'images'];
/**
 * The names a rule may have in JSON. A new field of Rule must be added here too, or the reader
 * refuses it.
 */
const NAMES = [
  'method',
  'path',
  'query',
  'times',
  'delayMs',
  'status',
  'body',
  'errorCode',
  'errorMessage',
  'localizedMessage',
  'drop',
];
const MAX_DELAY_MS = 600_000;
const MAX_RULES = 10_000;

export class Rules {
  private rules: { rule: Rule; left: number }[] = [];

  add(rule: Rule): number {
    // Rules that are used up stay in the list and count towards this limit until it is cleared.
    if (this.rules.length >= MAX_RULES) throw new ControlFault('There are too many rules');
    // Infinity less one is still infinity, so a rule without "times" needs no case of its own.
    this.rules.push({ rule, left: rule.times ?? Number.POSITIVE_INFINITY });
    return this.rules.length;
  }

  clear(): void {
    this.rules = [];
  }

  /** Uses up one of the rule's times. */
  take(mount: Mount, method: string, path: string, rawQuery = ''): Ruling | undefined {
    const found = this.rules.find(
      ({ rule, left }) =>
        left > 0 && matches(rule, mount, method, path) && holds(rawQuery, rule.query),
    );
    if (!found) return undefined;
    found.left -= 1;
    return toRuling(found.rule);
  }
}

function matches(rule: Rule, mount: Mount, method: string, path: string): boolean {
  if (rule.method && rule.method !== method) return false;
  // The slash in the test keeps a path such as "/cmsx" from counting as the mount "cms".
  const onlyMount = MOUNTS.find(
    (name) => rule.path === `/${name}` || rule.path.startsWith(`/${name}/`),
  );
  if (!onlyMount) return mount !== 'streams' && mount !== 'images' && covers(rule.path, path);
  // Cuts off the slash and the mount: "/cms/menus" loses four characters and leaves "/menus".
  // "/logs" leaves nothing and stands for "/".
  return onlyMount === mount && covers(rule.path.slice(onlyMount.length + 1) || '/', path);
}

/**
 * Searches the decoded pairs one by one, so a text cannot reach across two of them. Any part will
 * do: "limit=2" also finds "limit=20".
 */
const holds = (rawQuery: string, text?: string): boolean =>
  text === undefined ||
  [...new URLSearchParams(rawQuery)].some((pair) => pair.join('=').includes(text));

function covers(pattern: string, path: string): boolean {
  // The star also stands for nothing: "/menus*" covers "/menus" itself as well as "/menus/1".
  return pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern;
}

function toRuling(rule: Rule): Ruling {
  const ruling: Ruling = { delayMs: rule.delayMs ?? 0, drop: rule.drop ?? false };
  // An error code comes before a body, and a body before a bare status. Refusals and bodies have
  // status 200 unless the rule gives another, and a refusal without a message repeats its code.
  if (rule.errorCode !== undefined) {
    const { errorCode, errorMessage = errorCode, localizedMessage } = rule;
    const refusal = { success: false, errorCode, errorMessage };
    ruling.answer = {
      status: rule.status ?? 200,
      body: localizedMessage === undefined ? refusal : { ...refusal, localizedMessage },
    };
  } else if (rule.body !== undefined) {
    ruling.answer = { status: rule.status ?? 200, ...bodyOf(rule.body) };
  } else if (rule.status !== undefined) {
    ruling.answer = { status: rule.status };
  }
  return ruling;
}

function bodyOf(body: unknown): Pick<Answer, 'headers' | 'body'> {
  // A text is sent as it is, so a test can answer with something that is not JSON. Other values
  // are written as JSON here.
  if (typeof body === 'string')
    return { headers: { 'content-type': 'text/plain; charset=utf-8' }, body };
  return { headers: { 'content-type': 'application/json' }, body: JSON.stringify(body) };
}

export function readRule(values: Record<string, unknown>): Rule {
  checkNames(values, NAMES);
  const path = readOptional(values, 'path', 'string');
  if (!path?.startsWith('/')) throw new ControlFault('"path" must begin with "/"');
  if (/[?#]/.test(path)) throw new ControlFault('"path" must be without a query');
  // Leaves the last character out of the search, as a star is allowed there.
  if (path.slice(0, -1).includes('*'))
    throw new ControlFault('"path" may hold "*" only at its end');

  // Doubled slashes become one, so "/cms//menus" is matched as "/cms/menus".
  const rule: Rule = { path: path.replace(/\/{2,}/g, '/') };
  const query = readOptional(values, 'query', 'string');
  if (query !== undefined) rule.query = query;
  const method = readOptional(values, 'method', 'string');
  if (method !== undefined) rule.method = method.toUpperCase();
  setWhole(rule, values, 'times', 1, Number.MAX_SAFE_INTEGER);
  setWhole(rule, values, 'delayMs', 0, MAX_DELAY_MS);
  setWhole(rule, values, 'status', 200, 599);
  for (const name of ['errorCode', 'errorMessage', 'localizedMessage'] as const) {
    const text = readOptional(values, name, 'string');
    if (text !== undefined) rule[name] = text;
  }
  const drop = readOptional(values, 'drop', 'boolean');
  if (drop !== undefined) rule.drop = drop;
  // Asks whether the name is there, not for its value, so that null can be a body.
  if (Object.hasOwn(values, 'body')) rule.body = values.body;

  if (rule.errorCode === undefined && (rule.errorMessage ?? rule.localizedMessage) !== undefined) {
    throw new ControlFault('"errorMessage" and "localizedMessage" need an "errorCode"');
  }
  if (rule.errorCode !== undefined && rule.body !== undefined) {
    throw new ControlFault('A rule has an "errorCode" or a "body", not both');
  }
  // Builds the ruling as a trial to see whether an answer comes of it. A delay of 0 and a "drop"
  // of false count as nothing, so a rule with only these is refused.
  if (!rule.drop && !rule.delayMs && !toRuling(rule).answer) {
    throw new ControlFault('A rule needs one of "delayMs", "status", "body", "errorCode", "drop"');
  }
  return rule;
}

function setWhole(
  rule: Rule,
  values: Record<string, unknown>,
  name: 'times' | 'delayMs' | 'status',
  least: number,
  most: number,
): void {
  const value = readOptional(values, name, 'number');
  // The field stays absent, so the defaults apply later: no limit, no delay, status 200.
  if (value === undefined) return;
  if (!Number.isInteger(value) || value < least || value > most) {
    throw new ControlFault(`"${name}" must be a whole number from ${least} to ${most}`);
  }
  rule[name] = value;
}
