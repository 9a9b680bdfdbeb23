import { StyleSheet } from 'react-native';
import { ActionButton, SubactionButton } from '@/kit/controls';
import type { IconButtonProps } from '@/kit/controls/iconButton/types';

const styles = StyleSheet.create({
  wide: { width: 'auto', minWidth: 120, height: 48, paddingHorizontal: 24 },
  alone: { marginLeft: 0 },
});

const widen = ({ additionalContainerStyles, ...rest }: IconButtonProps): IconButtonProps => ({
  iconSize: 22,
  // Without an icon nothing needs the room beside the text.
  additionalTextStyles: rest.icon ? undefined : styles.alone,
  ...rest,
  additionalContainerStyles: [styles.wide, additionalContainerStyles],
});

/** The one thing that a viewer most likely wants to do on a page. */
export const MainButton = (props: IconButtonProps) => <ActionButton {...widen(props)} />;

export const SideButton = (props: IconButtonProps) => <SubactionButton {...widen(props)} />;
