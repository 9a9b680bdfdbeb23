/*
 * Translates a navigation action and the state after it into a behavioural event, without side
 * effects. Drawer actions map directly; a NAVIGATE action takes its subject from the payload and
 * its path from the nested state of the open section. Any other action, or a state without
 * sections, gives undefined.
 */
import type { AppEvent } from './behavioralLogs';

interface NavigationRoute {
  key?: string;
  name: string;
  state?: NavigationState;
}

export interface NavigationState {
  index?: number;
  routes: readonly NavigationRoute[];
}

export interface NavigationAction {
  type: string;
  payload?: { name?: string; params?: object };
}

const getPath = (routes: readonly NavigationRoute[]): string =>
  routes.map(({ name }) => name.toLowerCase()).join('/');

/**
 * The first non-empty value wins: name, then title, then the item's id as text, so an id of 42
 * gives "42" and an empty payload gives "".
 */
function getSubject({ name, params }: NonNullable<NavigationAction['payload']>): string {
  const { title, item } = (params ?? {}) as { title?: string; item?: { getId?(): unknown } };
  return name || title || String(item?.getId?.() ?? '');
}

/** The behavioural event of a change of the navigation; nothing when it is of no interest. */
export function describeNavigation(
  state: NavigationState | undefined,
  { type, payload = {} }: NavigationAction,
): AppEvent | undefined {
  if (type === 'OPEN_DRAWER') return { type: 'navigation', subtype: 'menuOpen' };
  if (type === 'CLOSE_DRAWER') return { type: 'navigation', subtype: 'menuClose' };
  const sections = state?.routes[0]?.state;
  if (type !== 'NAVIGATE' || !sections) return undefined;
  // A state without an index counts as showing its first section.
  const shown = sections.routes[sections.index ?? 0];
  return {
    type: 'navigation',
    subtype: 'page',
    content1: getSubject(payload),
    content2: getPath(shown?.state?.routes ?? []),
  };
}
