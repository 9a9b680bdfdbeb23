/*
 * Draws the parental PIN entry, while `usePinEntry` holds its state and does the checking. Typing
 * and deleting in `PinBoxes` are dispatched to that state, which comes back as the digits, the
 * failure text and the loading flag drawn here. A block swaps the title and the explanation for
 * its own texts and hides the boxes. The height of the window decides whether a failure stands
 * above the entry or over its lower edge, and `useIsLow` whether the explanation comes before or
 * after the boxes.
 */
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Link } from '../buttons/Link';
import { useIsLow } from '../dialogs/useIsLow';
import { CustomKeyboardAvoidingView } from '../inputs/CustomKeyboardAvoidingView';
import { ActivityIndicator } from '../widgets/ActivityIndicator';
import { Hr } from '../widgets/Hr';
import { PinBoxes } from './PinBoxes';
import { TopKeyboardAlert } from './TopKeyboardAlert';
import type { PinInputProps } from './types';
import { usePinEntry } from './usePinEntry';

/**
 * The entry takes the full width up to this limit and is centred beyond it: in a window 1000 wide
 * it stays at 640.
 */
const MAX_WIDTH = 640;
/** What is left of a higher screen beside the keyboard has room for the boxes and a failure below them. */
const ROOMY_HEIGHT = 750;

/**
 * `entry` uses `flexGrow` so that short content fills the scroller and is centred, while longer
 * content can still outgrow it and scroll. `alert` is taken out of the layout and covers what lies
 * beneath; `alertAbove` stays in the layout and pushes the scroller down.
 */
const styles = StyleSheet.create({
  filled: { flex: 1 },
  entry: {
    flexGrow: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: MAX_WIDTH,
    alignItems: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: Theme.primaryMargin,
  },
  header: {
    fontFamily: Theme.regularFont,
    fontSize: 25,
    color: Theme.primaryTextColor,
    textAlign: 'center',
    marginBottom: 10,
  },
  message: {
    fontFamily: Theme.regularFont,
    fontSize: 20,
    lineHeight: 30,
    color: Theme.secondaryTextColor,
    textAlign: 'center',
    marginTop: 25,
  },
  link: { marginBottom: 30 },
  linkBelowMessage: { marginTop: 25 },
  hint: {
    fontFamily: Theme.regularFont,
    fontSize: 16,
    lineHeight: 26,
    color: 'white',
    textAlign: 'center',
  },
  alert: { position: 'absolute', left: 0, right: 0 },
  alertAbove: { position: 'relative' },
  // As high as the title.
  alertAboveBox: { paddingVertical: 10 },
});

// The player leaves less room, and on Android the keyboard takes more of it.
const overPlayer = StyleSheet.create({
  header: Device.isAndroid ? { fontSize: 20 } : {},
  message: Device.isAndroid ? { marginTop: 10, fontSize: 16, lineHeight: 24 } : { marginTop: 15 },
});

/** Asks for the parental PIN and has it checked as soon as its last digit is typed. */
export function PinInput(props: PinInputProps) {
  const { header, message, isDefaultPinShown, onForgotPinPressed, fromPlayer = false } = props;
  const { state, dispatch, isPinBlocked } = usePinEntry(props);
  // The keyboard leaves a turned phone room for the boxes, and little else.
  const isLow = useIsLow();
  // The limit itself counts as roomy: a height of 749 is low, 750 is not.
  const isScreenLow = useWindowDimensions().height < ROOMY_HEIGHT;
  const isAlertAbove = isScreenLow && !Device.isWeb;
  const title = isPinBlocked ? t('SETTINGS.PARENTAL_PIN_BLOCKED_TITLE') : header;
  const explanation =
    message || isPinBlocked ? (
      <Text numberOfLines={4} style={[styles.message, fromPlayer && overPlayer.message]}>
        {isPinBlocked ? t('SETTINGS.PARENTAL_PIN_BLOCKED_DESCRIPTION') : message}
      </Text>
    ) : null;
  // A null or empty text gives no alert at all, and `isTitleReplaced` relies on that null. Closing
  // the alert only removes the text from the state; digits typed since then are not touched here.
  const alert = state.invalidPinMessage ? (
    <TopKeyboardAlert
      message={state.invalidPinMessage}
      onClose={() => dispatch({ type: 'removePinInvalidMessage' })}
      style={isAlertAbove ? styles.alertAbove : styles.alert}
      boxStyle={isAlertAbove && styles.alertAboveBox}
    />
  ) : null;
  // Where it would lie over the boxes, it takes the place of the title: the viewer goes on typing.
  const isTitleReplaced = isAlertAbove && alert !== null;
  // The alert has two possible places, and `isAlertAbove` fills exactly one of them. After the
  // scroller it is painted over it, and the loading overlay comes last so that it covers both.
  // `keyboardShouldPersistTaps` lets the link for a forgotten PIN react to the first tap while the
  // keyboard is open; otherwise that tap would only close the keyboard.
  return (
    <CustomKeyboardAvoidingView>
      <View style={styles.filled}>
        {isAlertAbove ? alert : null}
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.filled}
          contentContainerStyle={styles.entry}
        >
          {header && !isTitleReplaced ? (
            <Text
              accessibilityRole="header"
              style={[styles.header, fromPlayer && overPlayer.header]}
            >
              {title}
            </Text>
          ) : null}
          {isTitleReplaced ? null : <Hr />}
          {isLow ? null : explanation}
          <PinBoxes
            pinArray={state.pinArray}
            onText={(value, index) => dispatch({ type: 'addValue', value, index })}
            onDelete={() => dispatch({ type: 'delete' })}
            label={header}
            isSmall={fromPlayer}
            isHidden={isPinBlocked}
          />
          {isLow ? explanation : null}
          {onForgotPinPressed ? (
            <Link
              label={t('SETTINGS.PARENTAL_FORGOT_PIN')}
              onPress={onForgotPinPressed}
              style={[styles.link, isPinBlocked && styles.linkBelowMessage]}
              testID="forgotten_pin"
            />
          ) : null}
          {isDefaultPinShown ? (
            <Text numberOfLines={2} style={styles.hint}>
              {t('SETTINGS.PARENTAL_CONTROL_ENTER_PARENTAL_PIN_INFO')}
            </Text>
          ) : null}
        </ScrollView>
        {isAlertAbove ? null : alert}
        {state.loading ? <ActivityIndicator isOverlay /> : null}
      </View>
    </CustomKeyboardAvoidingView>
  );
}
