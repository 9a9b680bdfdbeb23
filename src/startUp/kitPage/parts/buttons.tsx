import { StyleSheet } from 'react-native';
import { ActionButton, SubactionButton } from '@/kit/controls';
import type { IconButtonProps } from '@/kit/controls/iconButton/types';

const styles = StyleSheet.create({
  wide: { width: 'auto', minWidth: 120, height: 48, paddingHorizontal: 24 },
});

const widen = ({ additionalContainerStyles, ...rest }: IconButtonProps): IconButtonProps => ({
  iconSize: 22,
  ...rest,
  additionalContainerStyles: [styles.wide, additionalContainerStyles],
});

/** The one thing that a viewer most likely wants to do on a page. */
export const MainButton = (props: IconButtonProps) => <ActionButton {...widen(props)} />;

export const SideButton = (props: IconButtonProps) => <SubactionButton {...widen(props)} />;
