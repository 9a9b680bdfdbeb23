import { createContext, use } from 'react';
import type { ClientProviderProps } from '@/kit/clients/clientProvider';
import type { Channel } from '@/kit/guards/channel';
import { getDummyClient } from '@/kit/guards/dummyClient';

export interface EpgDataClient {
  /** Every channel, with the programmes around a moment. The two numbers are always 0 and 2. */
  getEpgData: (from: number, count: number, moment: Date) => Promise<Channel[]>;
}

// It fails when a member is looked up, so look members up in the request, never while drawing.
const standIn = getDummyClient<EpgDataClient>();
export const EpgDataContext = createContext(standIn);
export const useEpgData = () => use(EpgDataContext);

export const EpgDataProvider = ({
  client = standIn,
  children,
}: ClientProviderProps<EpgDataClient>) => (
  <EpgDataContext value={client}>{children}</EpgDataContext>
);
