/*
 * Lets web pages of other origins call this server: one function puts the shared headers on a
 * response, the other completes a preflight request. The preflight answer does not set the origin
 * header itself, so setCorsHeaders has to run first on the same response.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

const ALLOWED_HEADERS = [
  'Authorization',
  'X-ClientId',
  'Content-Type',
  'Accept',
  'Accept-Language',
  'X-Service-ID',
  'X-Application-ID',
  'X-Accept-Language',
  'Range',
];

export function setCorsHeaders(response: ServerResponse): void {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Expose-Headers', 'x-consentid');
}

/** Never refused, so whatever the browser asks for is allowed. */
export function answerPreflight(request: IncomingMessage, response: ServerResponse): void {
  const asked = request.headers['access-control-request-headers'];
  response.writeHead(204, {
    'Access-Control-Allow-Methods': 'GET, POST, DELETE',
    'Access-Control-Allow-Headers': [...ALLOWED_HEADERS, ...(asked ? [asked] : [])].join(', '),
    'Access-Control-Max-Age': '600',
    'Cache-Control': 'no-store',
  });
  response.end();
}
