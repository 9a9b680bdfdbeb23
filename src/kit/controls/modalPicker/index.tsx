/*
 * Runs the props through the view model hook and draws `ModalPicker` with the result; the named
 * exports give the same pieces separately.
 */
import { useIdentityViewModel } from '../identityViewModel';
import { ModalPicker, type ModalPickerProps } from './ModalPicker';

export { ContentModal } from '../contentModal/ContentModal';
export { useIdentityViewModel as useViewModel } from '../identityViewModel';
export { PickerItem } from '../pickerItem/PickerItem';
export { getModalPickerStyles, ModalPicker as View } from './ModalPicker';

export default function Main(props: ModalPickerProps) {
  return <ModalPicker {...useIdentityViewModel(props)} />;
}
