export { useIdentityViewModel as useViewModel } from '../identityViewModel';
export { ContentModal as default, ContentModal as View } from './ContentModal';
export { getPickerStyles as getContentModalStyles } from './pickerStyles';
