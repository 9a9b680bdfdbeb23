import type { IncomingMessage } from 'node:http';

/** What a request line and its Host header say. */
export interface Target {
  /** First part of the path: "middleware", "control" and so on. */
  mount: string;
  /** The rest, beginning with "/". */
  path: string;
  rawQuery: string;
  baseUrl: string;
}

const HOST = /^(?:[\w.-]+|\[[0-9a-fA-F:.]+\])(?::\d{1,5})?$/;

export function readTarget(request: IncomingMessage): Target {
  const url = (request.url ?? '/').replace(/^https?:\/\/[^/?#]*/i, '').replace(/#.*$/s, '');
  const queryStart = url.indexOf('?');
  const fullPath = (queryStart < 0 ? url : url.slice(0, queryStart)).replace(/\/{2,}/g, '/');
  const [, mount = '', path = ''] = /^\/?([^/]*)(.*)$/s.exec(fullPath) ?? [];
  return {
    mount,
    path: path || '/',
    rawQuery: queryStart < 0 ? '' : url.slice(queryStart + 1),
    baseUrl: readBaseUrl(request),
  };
}

/** The header becomes part of addresses in answers, so only a plain host and port pass. */
function readBaseUrl(request: IncomingMessage): string {
  const { host } = request.headers;
  if (host && HOST.test(host)) return `http://${host}`;
  return `http://localhost:${request.socket.localPort ?? 0}`;
}
