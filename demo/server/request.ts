import type { Query } from './query.ts';

export const SERVICES = ['middleware', 'cms', 'ads', 'logs', 'devices', 'kit'] as const;
export type Service = (typeof SERVICES)[number];

export interface ApiRequest {
  method: string;
  /** Inside the service, still percent-encoded, with "//" read as "/". */
  path: string;
  query: Query;
  headers: Readonly<Record<string, string | string[] | undefined>>;
  /** Parsed JSON, else the text, else null. */
  body: unknown;
  /** The address under which the client reached this program, without a closing "/". */
  baseUrl: string;
}

export function headerText(request: ApiRequest, name: string): string | undefined {
  const value = request.headers[name];
  return Array.isArray(value) ? value.join(', ') : value;
}
