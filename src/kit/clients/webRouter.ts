import { createContext, use } from 'react';

/** For applications whose pages in browsers are led by a router of their own. */
export interface WebRouter {
  back: () => void;
  replace: (path: string) => void;
  pathname: string;
  query?: object;
}

export const WebRouterContext = createContext<WebRouter | undefined>(undefined);
export const useWebRouter = () => use(WebRouterContext);
