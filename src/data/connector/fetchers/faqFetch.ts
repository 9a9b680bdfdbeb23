import type { MiddlewareAnswer } from '../types/home';
import { MiddlewareFetcher } from './middlewareFetcher';

export class FaqFetch extends MiddlewareFetcher {
  forgottenUsername(): Promise<MiddlewareAnswer> {
    return this.get('/faq/forgotten-login');
  }
}
