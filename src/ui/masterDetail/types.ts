import type { ComponentType, ReactNode } from 'react';

export interface DetailNavigation {
  navigate: (route: string, params?: object) => void;
}

export interface DetailRecord<Option> {
  selectedOption: Option | EmptyOption;
  /** Given where the detail stands in the place of the list. */
  onBack?: () => void;
  isLandscape: boolean;
  navigation: DetailNavigation;
}

export type RenderDetail<Option> = (detail: DetailRecord<Option>) => ReactNode;

/** Stands for a choice that isn't made. */
export interface EmptyOption {
  title?: undefined;
  renderDetail?: undefined;
}

export interface MasterDetailOption {
  /** Tells the options apart. */
  title: string;
  /** `route`: the name under which the option can be chosen from outside. */
  navigationOptions?: { route?: string };
  /** Draws this option's detail in place of the layout's own way. */
  renderDetail?(detail: DetailRecord<MasterDetailOption>): ReactNode;
}

export interface MasterWrapperProps<Option> {
  isLandscape: boolean;
  onSelect: (option: Option) => void;
  selectedOption?: Option;
  /** One button for each option; a wrapper may draw a list of its own instead. */
  children?: ReactNode;
}

export interface MasterButtonProps {
  title: string;
  onPress: () => void;
  isActive: boolean;
  isLandscape: boolean;
}

export interface MasterProps<Option> {
  isLandscape: boolean;
  options: readonly Option[];
  onSelect: (option: Option) => void;
  selectedOption?: Option;
  renderWrapper: ComponentType<MasterWrapperProps<Option>>;
  renderButton: ComponentType<MasterButtonProps>;
}
