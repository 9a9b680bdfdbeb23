/*
 * Draws a modal box with an optional picture, heading and description and with rows of buttons,
 * over a coloured ground. The caller decides whether it is visible and has to close it: `dismiss`
 * and the buttons' `onPress` only report. The flat list of buttons is cut into rows at each
 * render, and each button is drawn by `renderButton`.
 */
import type { ComponentProps, ReactNode } from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ScrollView } from '../../primitives';
import { Image } from '../../primitives/Image';
import type { ImageSource } from '../../primitives/imageUrl';
import { Modal } from '../../primitives/Modal';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { isFactorTv } from '../../runtime/flags';
import { Backdrop } from '../Backdrop';
import { KitButton } from '../KitButton';
import { type DialogSheet, getContainerStyle, getDialogStyles } from './dialogStyles';

export interface DialogButton {
  text: string;
  onPress?: () => void;
  key: string;
}

/**
 * A caller with another type of button must pass `renderButton` too, since the default reads
 * `text`, `onPress` and `key` and is only cast to fit.
 */
export interface DialogProps<Button = DialogButton> {
  visible?: boolean;
  animationType?: ComponentProps<typeof Modal>['animationType'];
  image?: ImageSource;
  heading?: ReactNode;
  description?: ReactNode;
  buttons?: readonly Button[];
  numOfButtonsInRow?: number;
  overlayColor?: ColorValue;
  /** Called on the back key and on a press beside the box. */
  dismiss?: () => void;
  /**
   * Replaces the default size and ground of the box and is not merged with them; a style without a
   * background leaves the box clear.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Has to put a key on what it returns, because the rows are mapped without adding one.
   */
  renderButton?: (button: Button) => ReactNode;
  styles?: () => DialogSheet;
}

const BUTTON_COLOR = isFactorTv ? '#20486c' : '#2980B9';

const boxStyles = StyleSheet.create({
  picture: { flex: 2 },
  cell: { flex: 1, margin: 5 },
  // On a low window the texts and buttons scroll, in place of lying over each other.
  content: { flexGrow: 1 },
  whole: { flexBasis: 'auto', flexShrink: 0 },
});

/**
 * The cells of a row share its width equally, so a button left alone in the last row stretches
 * over all of it.
 */
export const renderButton = ({ text, onPress, key }: DialogButton) => (
  <View key={key} style={boxStyles.cell}>
    <KitButton title={text} onPress={onPress} color={BUTTON_COLOR} />
  </View>
);

function cutIntoRows<Entry>(entries: readonly Entry[], numOfButtonsInRow: number) {
  // A length of 0 would ask `Array.from` for infinitely many rows, which throws. A fraction is
  // rounded down: 2.5 gives rows of 2.
  const length = Math.max(1, Math.floor(numOfButtonsInRow));
  // Five entries at two a row give ceil(5 / 2) = 3 rows; the last slice asks for places 4 and 5
  // and gets only the one that exists. No entries give no rows.
  return Array.from({ length: Math.ceil(entries.length / length) }, (_, row) => ({
    key: `row-${row}`,
    row: entries.slice(row * length, (row + 1) * length),
  }));
}

/**
 * Only a string gets the sheet's style; other nodes are drawn as they come and bring their own.
 */
const drawText = (text: ReactNode, style: TextStyle) =>
  typeof text === 'string' ? <Text style={style}>{text}</Text> : text;

/** A box over the whole screen that asks or tells something. */
export function Dialog<Button = DialogButton>({
  visible = false,
  animationType = 'fade',
  image,
  heading,
  description,
  buttons = [],
  numOfButtonsInRow = 2,
  overlayColor = 'rgba(240,240,240,0.93)',
  dismiss,
  containerStyle = getContainerStyle,
  renderButton: drawButton = renderButton as unknown as (button: Button) => ReactNode,
  styles = getDialogStyles,
}: DialogProps<Button>) {
  const sheet = styles();
  return (
    <Modal
      visible={visible}
      animationType={animationType}
      transparent
      statusBarTranslucent
      onRequestClose={dismiss}
    >
      <View style={[sheet.container, { backgroundColor: overlayColor }]}>
        {isFactorTv ? null : <Backdrop onPress={dismiss} style={sheet.dismissOverlay} />}
        <View style={containerStyle}>
          {image ? <Image source={image} style={boxStyles.picture} /> : null}
          <ScrollView style={sheet.contentContainer} contentContainerStyle={boxStyles.content}>
            <View style={[sheet.flex2, boxStyles.whole]}>
              {drawText(heading, sheet.heading)}
              {drawText(description, sheet.description)}
            </View>
            <View style={[sheet.buttonsContainer, boxStyles.whole]}>
              {cutIntoRows(buttons, numOfButtonsInRow).map(({ key, row }) => (
                <View key={key} style={sheet.buttonRowContainer}>
                  {row.map((button) => drawButton({ ...button }))}
                </View>
              ))}
            </View>
          </ScrollView>
        </View>
      </View>
    </Modal>
  );
}
