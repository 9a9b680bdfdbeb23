import { createContext, type ReactNode, use, useState } from 'react';

interface WebSearchParams {
  query?: string;
}

interface WebSearch {
  searchParams: WebSearchParams;
  /** Puts a query into the search of the web layout. */
  setSearchParams: (params: WebSearchParams) => void;
}

const WebSearchContext = createContext<WebSearch>({ searchParams: {}, setSearchParams: () => {} });

export function WebSearchContextProvider({ children }: { children?: ReactNode }) {
  const [searchParams, setSearchParams] = useState<WebSearchParams>({});
  return <WebSearchContext value={{ searchParams, setSearchParams }}>{children}</WebSearchContext>;
}

export const useWebSearchContext = () => use(WebSearchContext);
