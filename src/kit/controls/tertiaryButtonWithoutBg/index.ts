export {
  getTertiaryButtonWithoutBgStyles,
  TertiaryButtonWithoutBg as default,
} from './TertiaryButtonWithoutBg';
