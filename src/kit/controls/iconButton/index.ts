export { IconButton as View } from './IconButton';
export {
  getDefaultStyles,
  IconButtonMain as default,
  IconButtonMain as Main,
  useIconButtonViewModel,
  useIconButtonViewModel as useViewModel,
} from './IconButtonMain';
export type { ButtonIcon, ButtonSheet, GradientParams, IconButtonProps } from './types';
