import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type ConfirmationModalContextValue, useConfirmationModal } from '@/ui';

interface PageBoundProps {
  page: NavigationProp<ParamListBase>;
  close: () => void;
  children: ReactNode;
}

function PageBound({ page, close, children }: PageBoundProps) {
  const leave = useEffectEvent(() => close());
  useEffect(() => page.addListener('blur', () => leave()), [page]);
  return children;
}

/**
 * The app's modal for a dialog that belongs to this page and goes with it: a browser's back button
 * changes the page below a dialog.
 */
export function usePageModal(): ConfirmationModalContextValue {
  const page = useNavigation<NavigationProp<ParamListBase>>();
  const modal = useConfirmationModal();
  return {
    ...modal,
    setModalContent: (content, onClose) =>
      modal.setModalContent(
        content ? (
          <PageBound page={page} close={() => modal.setModalContent(null)}>
            {content}
          </PageBound>
        ) : null,
        onClose,
      ),
  };
}
