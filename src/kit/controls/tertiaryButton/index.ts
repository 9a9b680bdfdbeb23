export { getTertiaryButtonStyles, TertiaryButton as default } from './TertiaryButton';
