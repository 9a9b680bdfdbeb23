/*
 * Hands the props through the identity view model to `IconButton` unchanged; the default styles
 * are one shared empty sheet, whatever the theme.
 */
import { useIdentityViewModel } from '../identityViewModel';
import { IconButton } from './IconButton';
import type { ButtonSheet, IconButtonProps } from './types';

const EMPTY_SHEET: ButtonSheet = {};

export const getDefaultStyles = () => EMPTY_SHEET;

export const useIconButtonViewModel = useIdentityViewModel<IconButtonProps>;

export function IconButtonMain(props: IconButtonProps) {
  return <IconButton {...useIconButtonViewModel(props)} />;
}
