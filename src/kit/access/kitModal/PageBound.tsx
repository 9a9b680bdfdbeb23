/*
 * Ties modal content to the page that opened it. The content is wrapped in a component that
 * listens for the page's "blur" for as long as it is mounted, and closes the modal then.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import type { KitModalOperations } from './KitModalProvider';

export type ModalPage = NavigationProp<ParamListBase>;

interface PageBoundProps {
  page: ModalPage;
  close: () => void;
  children: ReactNode;
}

function PageBound({ page, close, children }: PageBoundProps) {
  // `addListener` returns the function that unsubscribes, which React runs as the cleanup when the
  // content is replaced or closed.
  useEffect(() => page.addListener('blur', close), [page, close]);
  return children;
}

/** What a page opens goes with it: a browser's back button changes the page below the modal. */
export function bindToPage(operations: KitModalOperations, page: ModalPage): KitModalOperations {
  // Empty content stays null. A wrapper around nothing would still be an element, and the
  // provider, which shows the modal for any truthy content, would open an empty frame.
  const bind = (content: ReactNode) =>
    content ? (
      <PageBound page={page} close={operations.closeModal}>
        {content}
      </PageBound>
    ) : null;
  return {
    ...operations,
    // Only the two operations that take content are replaced; `closeModal` and `setModalProps`
    // pass through unchanged.
    openModal: (content, frame) => operations.openModal(bind(content), frame),
    setModalChildren: (content) => operations.setModalChildren(bind(content)),
  };
}
