/*
 * Draws a full-window modal with a title row, an optional back button, an optional close button
 * and the caller's children below. The sheet comes from `styles`, which gets the theme and the
 * orientation on each render; the props not used here go on to the modal primitive. The content is
 * built only while `visible` is set, and `BesideCamera` sits within it so that it reads the insets
 * of the modal and not those of the page around it.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { useInsets } from '@/platform/safeArea/useInsets';
import { ZindarsIcon } from '../../primitives/Icon';
import { Interactable } from '../../primitives/Interactable';
import { Modal as ZindarsModal } from '../../primitives/Modal';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { overridable } from '../../runtime/overridable';
import { kitText } from '../../texts/kitText';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';
import type { KitTheme } from '../../theme/kitTheme';
import { readTheme } from '../../theme/readTheme';
import { useTheme } from '../../theme/ThemeContext';
import { ActionButton } from '../actionButton/ActionButton';
import { useDimensions } from '../useDimensions';

export const MODAL_TEST_IDS = {
  CLOSE_BUTTON: 'modal_close_button',
  MODAL: 'modal-test-id',
} as const;

/**
 * Shared by the back arrow and the close icon, so the two match.
 */
const ICON_SIZE = 28;
/** The title row keeps clear of the status bar and is as high as its close button. */
const STATUS_BAR_SPACE = 50;
/**
 * Enters the title row twice: its minimum height is 50 + 42 = 92, and its padding of 15 + 42 = 57
 * at either side keeps a long title from running under the close button, which is placed
 * absolutely and takes no room itself.
 */
const BUTTON_HEIGHT = 42;

/**
 * Every part is optional, so a substitute for `getModalStyles` may leave some out. Such a
 * substitute replaces the whole sheet: nothing is merged in from the usual one.
 */
export interface ModalSheet {
  modal?: ViewStyle;
  /**
   * Black layer beneath `modalBackground`: as far as that colour is translucent, black shows
   * through and not the page below.
   */
  fixedBackground?: ViewStyle;
  modalBackground?: ViewStyle;
  border?: ViewStyle;
  titleContainer?: ViewStyle;
  title?: TextStyle;
  backButton?: ViewStyle;
  /**
   * The colour is meant for the icon, and is taken out before the rest is used as the style of the
   * button's container.
   */
  closeBtn?: ViewStyle & { color?: string };
}

export interface KitModalProps extends Omit<ComponentProps<typeof ZindarsModal>, 'onRequestClose'> {
  modalTitle?: string;
  /** Called on the close button and on the back key; without it there is no close button. */
  onRequestClose?: () => void;
  /**
   * Not enough alone: the back button is drawn only if `onBackPress` is given, too.
   */
  isBackButtonVisible?: boolean;
  onBackPress?: () => void;
  /**
   * Puts the theme's `background1` over the colour of `modalBackground`; the black layer stays.
   */
  lightBackground?: boolean;
  styles?: (theme: KitTheme | undefined, isLandscape: boolean) => ModalSheet;
  children?: ReactNode;
}

export const getModalStyles = createThemedStyles<ModalSheet>(({ color }, theme) => ({
  modal: { flex: 1, zIndex: 1 },
  fixedBackground: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  modalBackground: { ...StyleSheet.absoluteFill, backgroundColor: color.darkerBlur1.color },
  border: { flex: 1 },
  titleContainer: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: STATUS_BAR_SPACE + BUTTON_HEIGHT,
    paddingTop: STATUS_BAR_SPACE,
    paddingHorizontal: 15 + BUTTON_HEIGHT,
    // A list right below would cut off the focus ring of the close button.
    zIndex: 1,
  },
  title: { ...getFont(theme, 'h2'), color: color.textPrimary, textAlign: 'center' },
  backButton: {
    position: 'absolute',
    left: 18,
    top: STATUS_BAR_SPACE,
    zIndex: 20,
    minWidth: BUTTON_HEIGHT,
    height: BUTTON_HEIGHT,
    justifyContent: 'center',
  },
  closeBtn: {
    backgroundColor: 'transparent',
    color: color.textPrimary,
    position: 'absolute',
    right: 15,
    top: STATUS_BAR_SPACE,
    zIndex: 21,
  },
}));

/** A turned phone has its camera at one side. Part of the modal, which has insets of its own. */
function BesideCamera({ style, children }: { style?: ViewStyle; children: ReactNode }) {
  const { left, right } = useInsets();
  // The insets stand last in the array, so they replace any left or right padding that the sheet's
  // `border` sets.
  return <View style={[style, { paddingLeft: left, paddingRight: right }]}>{children}</View>;
}

function KitModalView({
  visible,
  modalTitle,
  onRequestClose,
  isBackButtonVisible,
  onBackPress,
  lightBackground,
  animationType = 'fade',
  styles = getModalStyles,
  children,
  ...rest
}: KitModalProps) {
  const { theme } = useTheme();
  const { isLandscape } = useDimensions();
  const { color, icons } = readTheme(theme);
  const sheet = styles(theme, isLandscape);
  // The fallback to an empty record lets a sheet without `closeBtn` pass; `closeColor` is
  // undefined then.
  const { color: closeColor, ...closeStyle } = sheet.closeBtn ?? {};

  // A function rather than a ready element, so that nothing of this is built, and no child is
  // mounted, while the modal is hidden. State held within the children is therefore lost on
  // closing.
  const renderContent = () => (
    <View style={sheet.modal}>
      <View style={sheet.fixedBackground}>
        <View
          style={[sheet.modalBackground, lightBackground && { backgroundColor: color.background1 }]}
        />
      </View>
      <BesideCamera style={sheet.border}>
        <View style={sheet.titleContainer}>
          {isBackButtonVisible && onBackPress ? (
            <Interactable
              style={sheet.backButton}
              onPress={onBackPress}
              accessibilityLabel={kitText('common.back')}
            >
              <ZindarsIcon
                font="fontAwesome"
                name="angle-left"
                size={ICON_SIZE}
                color={color.textPrimary}
              />
            </Interactable>
          ) : null}
          {modalTitle ? (
            <Text style={sheet.title} numberOfLines={1} accessibilityRole="header">
              {modalTitle}
            </Text>
          ) : null}
          {onRequestClose ? (
            <ActionButton
              onPress={onRequestClose}
              icon={icons.common.modalClose}
              iconSize={ICON_SIZE}
              color={closeColor}
              additionalContainerStyles={closeStyle}
              accessibilityLabel={kitText('common.close')}
              testID={MODAL_TEST_IDS.CLOSE_BUTTON}
            />
          ) : null}
        </View>
        {children}
      </BesideCamera>
    </View>
  );

  // `rest` is spread last, so a caller can replace `statusBarTranslucent`, `hardwareAccelerated`
  // and the label. `visible`, `animationType` and `onRequestClose` are taken out of it above and
  // can't be replaced that way.
  return (
    <View>
      <ZindarsModal
        visible={visible}
        animationType={animationType}
        onRequestClose={onRequestClose}
        statusBarTranslucent
        hardwareAccelerated
        aria-label={modalTitle}
        {...rest}
      >
        {visible ? renderContent() : null}
      </ZindarsModal>
    </View>
  );
}

export const KitModal = overridable(KitModalView, 'Modal');
