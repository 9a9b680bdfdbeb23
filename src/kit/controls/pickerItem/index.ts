export { useIdentityViewModel as useViewModel } from '../identityViewModel';
export { getPickerItemStyles, PickerItem as default, PickerItem as View } from './PickerItem';
