import type { IncomingHttpHeaders } from 'node:http';
import { Query } from '../server/query.ts';
import type { Service } from '../server/request.ts';

export interface LoggedRequest {
  at: number;
  service: Service;
  method: string;
  path: string;
  rawQuery: string;
  headers: IncomingHttpHeaders;
  body: unknown;
}

/** A demo that runs for days must not grow without end. */
const MAX_REQUESTS = 10_000;
const MAX_BODY_CHARACTERS = 8_000_000;

/** What clients asked for since the last reset, oldest first. */
export class RequestLog {
  private requests: LoggedRequest[] = [];
  private sizes: number[] = [];
  private bodyCharacters = 0;

  add(request: LoggedRequest, bodySize: number): void {
    this.requests.push(request);
    this.sizes.push(bodySize);
    this.bodyCharacters += bodySize;
    if (this.requests.length > MAX_REQUESTS || this.bodyCharacters > MAX_BODY_CHARACTERS)
      this.dropOldest();
  }

  /** Half at a time, so that a full log costs nothing on each request. */
  private dropOldest(): void {
    const half = Math.ceil(this.requests.length / 2);
    this.requests = this.requests.slice(half);
    this.sizes = this.sizes.slice(half);
    this.bodyCharacters = this.sizes.reduce((sum, size) => sum + size, 0);
  }

  clear(): void {
    this.requests = [];
    this.sizes = [];
    this.bodyCharacters = 0;
  }

  list(): object[] {
    return this.requests.map(({ at, service, method, path, rawQuery, headers, body }) => {
      const query = new Query(rawQuery).toRecord();
      return { at, service, method, path, query, rawQuery, headers, body };
    });
  }
}
