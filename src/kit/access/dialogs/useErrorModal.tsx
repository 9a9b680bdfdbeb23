import { useTranslation } from 'react-i18next';
import { useModalOperations } from '../kitModal/KitModalProvider';
import { getErrorText } from './errorText';
import { GenericModal } from './GenericModal';

interface ErrorModalOptions {
  /** Called however the viewer closes the dialog. */
  onCloseErrorModal?: () => void;
}

const CODE = /^[A-Z]\d\d$/;
const UNKNOWN_FAILURE = 'A00';

/** Tells of a failure, by its code or in the words of the caller. */
export function useErrorModal({ onCloseErrorModal }: ErrorModalOptions = {}) {
  const { t, i18n } = useTranslation();
  const { openModal, closeModal } = useModalOperations();

  function getTexts(title?: string, codeOrText = '') {
    const hasText = (part: string) => i18n.exists(`error.${codeOrText}.${part}`);
    // Anything else could name a text of another kind: keys are paths.
    if (!CODE.test(codeOrText) || !hasText('body')) return { title, description: codeOrText };
    return {
      title: getErrorText(t, hasText('title') ? codeOrText : UNKNOWN_FAILURE, 'title'),
      description: getErrorText(t, codeOrText, 'body'),
    };
  }

  function openErrorModal(
    givenTitle?: string,
    codeOrText?: string,
    isHorizontal?: boolean,
    buttonTitle?: string,
  ): void {
    const { title, description } = getTexts(givenTitle, codeOrText);
    const close = () => {
      onCloseErrorModal?.();
      closeModal();
    };
    openModal(
      <GenericModal
        title={{ text: title }}
        description={{ text: description }}
        defaultHorizontalButtonLayout={isHorizontal}
        primaryButton={{ title: buttonTitle || t('common.backGo'), onPress: close }}
      />,
      { onModalClose: onCloseErrorModal },
    );
  }
  return { openErrorModal };
}
