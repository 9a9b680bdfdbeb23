export { AppConfirmationModal } from './AppConfirmationModal';
export { AppModal } from './AppModal';
export { AppPinInputModal } from './AppPinInputModal';
