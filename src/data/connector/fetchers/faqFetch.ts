/*
 * Asks the middleware for help with a forgotten username through the inherited get.
 */
import type { MiddlewareAnswer } from '@/models/records/home';
import { MiddlewareFetcher } from './middlewareFetcher';

export class FaqFetch extends MiddlewareFetcher {
  forgottenUsername(): Promise<MiddlewareAnswer> {
    return this.get('/faq/forgotten-login');
  }
}
