import { createContext, use } from 'react';

/** Whether a receiver plays in the place of this device; streams are prepared for who plays them. */
export const CastConnectionContext = createContext(false);
export const useIsCastConnected = (): boolean => use(CastConnectionContext);
