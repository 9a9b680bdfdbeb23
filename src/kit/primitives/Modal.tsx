import type { ComponentProps } from 'react';
import { Modal as PlatformModal } from 'react-native';
import { isWebBased } from '../runtime/buildValues';

/**
 * In browsers a closed modal is gone at once. One that slides away still holds the focus: a press
 * beside it scrolls the page to the modal, and the press is lost.
 */
export const Modal = (props: ComponentProps<typeof PlatformModal>) =>
  isWebBased && props.visible === false ? null : <PlatformModal {...props} />;
