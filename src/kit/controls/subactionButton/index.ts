export { useIdentityViewModel as useViewModel } from '../identityViewModel';
export {
  getSubactionButtonStyles,
  SubactionButton as default,
  SubactionButton as View,
} from './SubactionButton';
