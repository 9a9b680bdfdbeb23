import type { ReactNode } from 'react';

export interface DetailInputs<Option> {
  /** Empty while nothing is chosen, which is so while the detail slides out, too. */
  selectedOption: Option | Partial<Option>;
  onBack?: () => void;
  isLandscape: boolean;
  isDetailOpened: boolean;
}

export interface MasterDetailOption {
  /** Unique within its list. */
  title: string;
  testID?: string;
  /** Told to the option's button in place of its position. */
  index?: number;
  renderDetail?: (
    inputs: DetailInputs<MasterDetailOption> & { extraDetailParams?: unknown },
  ) => ReactNode;
}

export interface MasterButtonInputs {
  onPress: () => void;
  isActive: boolean;
  title: string;
  isLandscape: boolean;
  index: number;
  testID?: string;
}

export interface MasterWrapperInputs<Option> {
  isLandscape: boolean;
  onSelect: (option: Option) => void;
  selectedOption?: Option;
  children: ReactNode;
}

export interface MasterDetailRenderers<Option> {
  options?: readonly Option[];
  renderMasterWrapper?: (inputs: MasterWrapperInputs<Option>) => ReactNode;
  renderMasterButton: (inputs: MasterButtonInputs) => ReactNode;
  /** Draws the detail of options that don't draw their own. */
  renderDetail?: (inputs: DetailInputs<Option>) => ReactNode;
  disableGesture?: boolean;
  /** For options that draw their own detail. */
  extraDetailParams?: unknown;
}
