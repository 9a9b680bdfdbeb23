/*
 * Draws a dialog from plain props, either inside a `KitModal` of its own or as bare content for a
 * modal that is already open. `GenericModal` makes that choice and passes all its props on to
 * `Content`. `Content` lays out title and description and ends with the caller's children or,
 * failing those, with `Buttons`. No state is kept here, so showing and closing are up to the
 * caller.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ActionButton } from '../../controls/actionButton/ActionButton';
import type { IconButtonProps } from '../../controls/iconButton/types';
import { KitModal } from '../../controls/modal/KitModal';
import { SubactionButton } from '../../controls/subactionButton/SubactionButton';
import { TertiaryButtonWithoutBg } from '../../controls/tertiaryButtonWithoutBg/TertiaryButtonWithoutBg';
import { useDimensions } from '../../controls/useDimensions';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { useTheme } from '../../theme/ThemeContext';
import { getGenericModalStyles } from './genericModalStyles';
import { LinkedText } from './LinkedText';

interface ModalText {
  text?: string;
  testID?: string;
  customStyle?: StyleProp<TextStyle>;
}

export interface GenericModalProps {
  /** Draws a window of its own; without it the dialog is content for the modal of the kit. */
  requiresModalWrapper?: boolean;
  /**
   * Read only when the dialog draws its own window, as is `closeModal`; bare content is shown for
   * as long as it is rendered.
   */
  isVisible?: boolean;
  closeModal?: () => void;
  /** The title stands in the header of that window. */
  hasUpperTitle?: boolean;
  title?: ModalText;
  /** Web addresses in it can be pressed. */
  description?: ModalText;
  /**
   * What is given here is spread onto the button, so its press handler has to close the dialog
   * itself if that is wanted.
   */
  primaryButton?: IconButtonProps;
  secondaryButton?: IconButtonProps;
  tertiaryButton?: IconButtonProps;
  /** In place of the buttons. */
  children?: ReactNode;
  customContainerStyle?: StyleProp<ViewStyle>;
  /** Side by side, the first one at the right. */
  defaultHorizontalButtonLayout?: boolean;
}

/**
 * Each name serves both as the prop to read and as the key of the style, so the three have to
 * agree when one is renamed. `as const` keeps the names literal, which lets both lookups be
 * type-checked. The order here is the order of rendering.
 */
const BUTTONS = [
  { name: 'primaryButton', Button: ActionButton, testID: 'primary-button' },
  { name: 'secondaryButton', Button: SubactionButton, testID: 'secondary-button' },
  { name: 'tertiaryButton', Button: TertiaryButtonWithoutBg, testID: 'tertiary-button' },
] as const;

function Buttons(props: GenericModalProps) {
  const sheet = getGenericModalStyles(useTheme().theme, useDimensions().isLandscape);
  return (
    <View style={[sheet.buttons, props.defaultHorizontalButtonLayout && sheet.buttonsInRow]}>
      {BUTTONS.map(({ name, Button, testID }) => {
        // A button without props is left out. The spread comes after the default `testID`, so the
        // caller's own id wins; the container styles come after the spread and are merged, with
        // the caller's last so that they take precedence.
        const inputs = props[name];
        return inputs ? (
          <Button
            key={name}
            testID={testID}
            {...inputs}
            additionalContainerStyles={[sheet[name], inputs.additionalContainerStyles]}
          />
        ) : null;
      })}
    </View>
  );
}

/**
 * The title is drawn here only when it isn't meant for the window's header, which avoids showing
 * it twice. Children that are null or undefined bring back the buttons, but `false` counts as
 * given and leaves that place empty.
 */
function Content(props: GenericModalProps) {
  const { hasUpperTitle, title, description, customContainerStyle, children } = props;
  const sheet = getGenericModalStyles(useTheme().theme, useDimensions().isLandscape);
  return (
    <View style={sheet.container}>
      <View style={customContainerStyle}>
        {title && !hasUpperTitle ? (
          <Text
            style={[sheet.title, title.customStyle]}
            testID={title.testID}
            accessibilityRole="header"
          >
            {title.text}
          </Text>
        ) : null}
        {description ? (
          <LinkedText
            text={description.text ?? ''}
            style={[sheet.description, description.customStyle]}
            linkStyle={sheet.link}
            testID={description.testID}
          />
        ) : null}
        {children ?? <Buttons {...props} />}
      </View>
    </View>
  );
}

/** A title, a description and up to three buttons. */
export function GenericModal(props: GenericModalProps) {
  const { requiresModalWrapper, isVisible, closeModal, hasUpperTitle, title } = props;
  // Has to return before `KitModal`, or a dialog placed in the kit's modal would open a second
  // window inside it.
  if (!requiresModalWrapper) return <Content {...props} />;
  return (
    <KitModal
      visible={isVisible}
      onRequestClose={closeModal}
      modalTitle={hasUpperTitle ? title?.text : undefined}
    >
      <Content {...props} />
    </KitModal>
  );
}
