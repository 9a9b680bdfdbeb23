export { ActionButton } from './actionButton/ActionButton';
export { IconButtonMain as IconButton } from './iconButton/IconButtonMain';
export type { ButtonIcon, ButtonSheet, GradientParams, IconButtonProps } from './iconButton/types';
export { Loader } from './loader/Loader';
export { KitModal, type KitModalProps, MODAL_TEST_IDS } from './modal/KitModal';
export { KitProgressBar } from './progressBar/ProgressBar';
export { SubactionButton } from './subactionButton/SubactionButton';
export { TertiaryButton } from './tertiaryButton/TertiaryButton';
export { TertiaryButtonWithoutBg } from './tertiaryButtonWithoutBg/TertiaryButtonWithoutBg';
