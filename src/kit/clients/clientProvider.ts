import type { ReactNode } from 'react';

/** Inputs of the providers that hand a client of the application down. */
export interface ClientProviderProps<Client> {
  /** Without one the stand-in of the context serves. */
  client?: Client;
  children?: ReactNode;
}
