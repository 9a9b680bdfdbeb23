import { useTranslation } from 'react-i18next';
import { KitModal } from '../../../controls/modal/KitModal';
import { overridable } from '../../../runtime/overridable';
import type { PinModalInputs } from '../pinModalInputs';
import { PinInputModalContent } from './PinInputModalContent';
import { useViewModel } from './useViewModel';

export const Main = (props: PinModalInputs) => <PinInputModalContent {...useViewModel(props)} />;

function KitPinInputModalView(props: PinModalInputs) {
  const { isVisible, onModalClose, title, dismissible = true, animationType = 'fade' } = props;
  const { t } = useTranslation();
  return (
    <KitModal
      visible={isVisible}
      onRequestClose={dismissible ? onModalClose : undefined}
      modalTitle={title ?? t('pin.enter.title')}
      animationType={animationType}
    >
      <Main {...props} />
    </KitModal>
  );
}

/** Asks for the PIN of the account. Its content, and what was entered, lasts as long as it is seen. */
export const KitPinInputModal = overridable(KitPinInputModalView, 'PinInputModal');
