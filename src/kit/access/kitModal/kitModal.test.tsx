/*
 * Checks the modal provider on its own: how the frame follows the content, who hears of a closing,
 * and what happens when a page loses focus. `Reader` passes the operations and the current content
 * to the tests, while `Opener` counts how often a component is drawn that only opens and closes.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { MODAL_TEST_IDS } from '../../controls/modal/KitModal';
import { KitModalProvider, useModal, useModalOperations } from './KitModalProvider';

let modal: ReturnType<typeof useModal>;
let drawings = 0;

function Reader() {
  modal = useModal();
  return null;
}

/**
 * Uses the operations without the content, so opening and closing shouldn't draw it again.
 */
function Opener() {
  useModalOperations();
  drawings += 1;
  return null;
}

test('the viewer closes the modal; its frame is gone with it', () => {
  render(
    <KitModalProvider>
      <Reader />
      <Opener />
    </KitModalProvider>,
  );
  const heard: unknown[] = [];
  const onModalClose = () => heard.push('closed');
  const findCloseButton = () => screen.queryByTestId(MODAL_TEST_IDS.CLOSE_BUTTON);

  act(() => modal.openModal(<Text>first</Text>, { onModalClose, modalTitle: 'Title' }));
  expect(screen.getByRole('header')).toHaveTextContent('Title');
  fireEvent.press(screen.getByTestId(MODAL_TEST_IDS.CLOSE_BUTTON));
  expect(screen.queryByText('first')).toBeNull();
  expect(modal.modalChildren).toBeNull();
  expect(heard).toEqual(['closed']);

  act(() => modal.openModal(<Text>second</Text>, { onModalClose, blockModalClose: true }));
  expect(findCloseButton()).toBeNull();
  // Opened without a frame, so the frame of "second" is dropped, its `blockModalClose` included,
  // and the close button is back.
  act(() => modal.openModal(<Text>third</Text>));
  expect(screen.queryByText('second')).toBeNull();
  expect(findCloseButton()).toBeTruthy();
  act(() => modal.closeModal());
  expect(screen.queryByText('third')).toBeNull();
  // Still one entry: neither replacing the content nor calling `closeModal` reports to
  // `onModalClose`. Only a dismissal through the frame does.
  expect(heard).toEqual(['closed']);
  // One drawing after three openings, because the context with the operations keeps the same value
  // throughout.
  expect(drawings).toBe(1);
});

test('what a page has opened goes with the page', () => {
  // Stands in for the listeners of a page. The fake needs nothing but `addListener`, as that is
  // all the binding uses.
  const left = new Set<() => void>();
  const page = {
    addListener(_event: 'blur', leave: () => void) {
      left.add(leave);
      return () => left.delete(leave);
    },
  };
  const onModalClose = jest.fn();
  render(
    <KitModalProvider>
      <NavigationContext value={page as never}>
        <Reader />
      </NavigationContext>
    </KitModalProvider>,
  );
  act(() => modal.openModal(<Text>question</Text>, { onModalClose }));
  expect(screen.getByText('question')).toBeTruthy();
  // Plays the page's "blur" by calling each listener, as if the viewer had gone elsewhere.
  act(() => {
    for (const leave of left) leave();
  });
  expect(screen.queryByText('question')).toBeNull();
  // It may lead back, and the viewer has left already.
  expect(onModalClose).not.toHaveBeenCalled();
  // Closing unmounts the content, whose cleanup must take its listener off the page again.
  expect(left.size).toBe(0);
});
