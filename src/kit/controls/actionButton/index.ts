export { useIdentityViewModel as useViewModel } from '../identityViewModel';
export {
  ActionButton as default,
  ActionButton as View,
  getActionButtonStyles,
} from './ActionButton';
