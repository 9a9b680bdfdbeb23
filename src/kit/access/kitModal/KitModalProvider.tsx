import { NavigationContext } from '@react-navigation/native';
import { createContext, type ReactNode, use, useState } from 'react';
import { KitModal, type KitModalProps } from '../../controls/modal/KitModal';
import { bindToPage } from './PageBound';
import { getTransparentModalStyles } from './transparentModalStyles';

export interface KitModalFrame
  extends Pick<KitModalProps, 'animationType' | 'modalTitle' | 'transparent'> {
  /** Called after the viewer has closed the modal without a button of its content. */
  onModalClose?: () => void;
  /** Only the content can close the modal then. */
  blockModalClose?: boolean;
}

export interface KitModalOperations {
  /** Shows the content in a frame of its own, in place of whatever was open. */
  openModal: (content: ReactNode, frame?: KitModalFrame) => void;
  /** Changes the content alone: the frame stays that of the opening before. */
  setModalChildren: (content: ReactNode) => void;
  setModalProps: (frame?: KitModalFrame) => void;
  closeModal: () => void;
}

const NO_FRAME: KitModalFrame = {};

const OperationsContext = createContext<KitModalOperations>({
  openModal: () => {},
  setModalChildren: () => {},
  setModalProps: () => {},
  closeModal: () => {},
});
const ContentContext = createContext<ReactNode>(null);

/**
 * For all who only open and close: nothing is redrawn for a dialog. What a page opens is closed, without
 * `onModalClose`, when the viewer leaves the page.
 */
export function useModalOperations(): KitModalOperations {
  const operations = use(OperationsContext);
  const page = use(NavigationContext);
  return page ? bindToPage(operations, page) : operations;
}

/** The one modal of the kit, with what it shows now. Redraws at each opening and closing. */
export const useModal = () => ({ ...useModalOperations(), modalChildren: use(ContentContext) });

/** Holds the one modal of the kit above the pages of the application. */
export function KitModalProvider({ children }: { children?: ReactNode }) {
  const [content, setContent] = useState<ReactNode>(null);
  const [frame, setFrame] = useState(NO_FRAME);
  const [operations] = useState<KitModalOperations>(() => {
    const setModalProps = (next = NO_FRAME) => setFrame(next);
    const openModal = (next: ReactNode, nextFrame?: KitModalFrame) => {
      setModalProps(nextFrame);
      setContent(next);
    };
    return {
      openModal,
      setModalProps,
      setModalChildren: (next) => setContent(next),
      closeModal: () => openModal(null),
    };
  });

  const { onModalClose, blockModalClose, ...look } = frame;
  const dismiss = () => {
    operations.closeModal();
    onModalClose?.();
  };
  return (
    <OperationsContext value={operations}>
      <ContentContext value={content}>
        {children}
        <KitModal
          {...look}
          visible={Boolean(content)}
          onRequestClose={blockModalClose ? undefined : dismiss}
          styles={look.transparent ? getTransparentModalStyles : undefined}
        >
          {content}
        </KitModal>
      </ContentContext>
    </OperationsContext>
  );
}
