import { createContext, use } from 'react';
import type { PageSection } from '../guards/pageSection';
import type { ClientProviderProps } from './clientProvider';

export interface PackshotSize {
  packshotWidth: number;
  packshotHeight: number;
}

export interface LayoutClient {
  /** The size of tiles that bring none of their own. The second value is always false. */
  getPackshotSize: (
    display: PageSection['display'],
    isGrid: boolean,
    isHighlighted: boolean,
  ) => PackshotSize | undefined;
}

/** For layouts of applications built on the kit. */
export abstract class AbstractLayoutClient {}

const PORTRAIT: PackshotSize = { packshotWidth: 102, packshotHeight: 153 };
const LANDSCAPE: PackshotSize = { packshotWidth: 156, packshotHeight: 88 };

const standIn: LayoutClient = {
  getPackshotSize: (display) => (display === 'portrait' ? PORTRAIT : LANDSCAPE),
};

export const LayoutContext = createContext(standIn);
export const useLayout = () => use(LayoutContext);

export const LayoutProvider = ({
  client = standIn,
  children,
}: ClientProviderProps<LayoutClient>) => <LayoutContext value={client}>{children}</LayoutContext>;
