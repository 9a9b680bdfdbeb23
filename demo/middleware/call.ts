import type { Backend } from '../backend.ts';
import type { Channel, Documents, Package } from '../data/types.ts';
import { Refused } from '../server/answer.ts';
import { toLocale } from '../server/languages.ts';
import type { ApiRequest } from '../server/request.ts';
import type { PathValues } from '../server/routes.ts';
import type { Viewer } from '../state/viewer.ts';
import type { Form } from './records/form.ts';
import type { Session } from './session/tokens.ts';

/** A request to the middleware together with who sent it. */
export interface Call {
  backend: Backend;
  request: ApiRequest;
  /** What stood in the braces of the route. */
  values: PathValues;
  session: Session;
  viewer: Viewer;
  now: number;
  /** In the language of the query, else of the viewer. */
  form: Form;
}

/** Answers with the fields of a success. Undefined is a success without fields. */
export type Endpoint = (call: Call) => object | undefined;

export type Endpoints = Readonly<Record<string, Endpoint>>;

export function documentsOf({ backend, form }: Call): Documents {
  return backend.documents(form.baseUrl, form.locale);
}

/** The viewer's own language, whatever the query asks for. */
export function ownForm({ viewer, form }: Call): Form {
  return { ...form, locale: toLocale(viewer.languageSettings.applicationLanguage) };
}

export function requireUser({ viewer }: Call): void {
  if (viewer.isGuest) throw new Refused('NO_LOGGED', 'Nobody is signed in');
}

/** Some accounts have channels that stand before all others. */
export function orderedChannels({ backend, viewer }: Call): readonly Channel[] {
  const { channels } = backend.catalogue;
  const leading = viewer.seed.leadingChannels;
  if (leading.length === 0) return channels;
  const first = leading.flatMap((id) => backend.catalogue.channel(id) ?? []);
  return [...first, ...channels.filter(({ id }) => !leading.includes(id))];
}

/** Of the operator and of partners. */
export function heldPackages({ backend, viewer }: Call): readonly Package[] {
  return backend.catalogue.packages.filter(({ id }) => viewer.seed.packages.includes(id));
}
