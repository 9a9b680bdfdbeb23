export { useIdentityViewModel as useViewModel } from '../identityViewModel';
export {
  getModalStyles,
  KitModal as default,
  KitModal as View,
  type KitModalProps,
  MODAL_TEST_IDS,
  type ModalSheet,
} from './KitModal';
