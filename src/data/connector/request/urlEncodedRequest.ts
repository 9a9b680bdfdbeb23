/*
 * Sends form fields with plain fetch and throws a connector error for a status outside 200 to 299;
 * a lost network or a body that is not JSON rejects with the platform's own error.
 */
import { createErrorResponse } from '@/models/failures/connectorError';
import { encodeUrlParams } from '../utils/query';

/** One plain form request without session, retries or time-out. */
export async function fetchWithUrlEncodeParams<T = unknown>(
  url: string,
  params: Record<string, string | number | boolean>,
  method = 'POST',
): Promise<T> {
  const response = await fetch(url, {
    method,
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: encodeUrlParams(params),
  });
  if (!response.ok)
    throw createErrorResponse(response.status, '', response.url, response.statusText);
  return response.json();
}
