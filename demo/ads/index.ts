/*
 * Answers requests to the advertising service: the ad schedule of a programme, sessions and
 * tracking for films, the stream itself, and beacons. Beacons and streams are recognised by the
 * start of their path, and the rest goes through the route table. What cannot be found is thrown
 * as a fault, not returned.
 */
import type { Backend } from '../backend.ts';
import { type Answer, notFound, ok, Refused } from '../server/answer.ts';
import type { ApiRequest } from '../server/request.ts';
import { type Found, Routes } from '../server/routes.ts';
import { openAdSession, playAdStream, trackAds } from './sessions.ts';

type AdEndpoint = (
  backend: Backend,
  request: ApiRequest,
  values: Found<unknown>['values'],
) => Answer | Promise<Answer>;

const ROUTES = new Routes<AdEndpoint>({
  'GET /schedules/ads': describeSchedule,
  'POST /v1/session/{film}': openAdSession,
  'GET /v1/tracking/{film}/{mark}': trackAds,
});

export function answerAds(backend: Backend, request: ApiRequest): Answer | Promise<Answer> {
  const { method, path } = request;
  request.query.checkEncoding();
  // Beacons get an empty answer without a look at the film or the event they name.
  if (path.startsWith('/beacon/') && method === 'GET') return { status: 204 };
  if (path.startsWith('/v1/master/') && method === 'GET') return playAdStream(backend, request);
  // A session address made from a stream address keeps what followed the film there.
  const [, session] = /^(\/v1\/session\/[^/]+)\//.exec(path) ?? [];
  // "/v1/session/7/abc/master.m3u8" is looked up as "/v1/session/7"; other paths are looked up
  // whole.
  const found = ROUTES.find(method, session ?? path);
  if (!found) throw notFound(`${method} ${path}`);
  return found.handler(backend, request, found.values);
}

function describeSchedule(backend: Backend, { query }: ApiRequest): Answer {
  query.requiredChoice('service', ['ARCHIVE']);
  const id = query.id('scheduleId');
  const schedule = backend.catalogue.adSchedule(id);
  if (!schedule) throw notFound(`ad schedule for programme ${id}`);
  // A schedule that exists but has not succeeded is refused with its own code, apart from the 404
  // for an unknown one.
  if (!schedule.success)
    throw new Refused('NO_AD_SCHEDULE', `The ad schedule of programme ${id} is not ready`);
  return ok(schedule);
}
