/*
 * Draws what stands inside the PIN dialog, from its props alone. The digits are kept by
 * SequentialInput, which calls onFinish when the last cell is filled. The outcome comes back as
 * props: a higher refusals count makes the cells start anew, isBlocked turns them off, and
 * findFailure picks the text below them. In KitPinInputModal these props come from useViewModel.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { NUMBER_OF_PIN_INPUTS } from '../../../constants/sharedConstants';
import { Loader } from '../../../controls/loader/Loader';
import { TertiaryButtonWithoutBg } from '../../../controls/tertiaryButtonWithoutBg/TertiaryButtonWithoutBg';
import { useDimensions } from '../../../controls/useDimensions';
import { Text } from '../../../primitives/Text';
import { View } from '../../../primitives/View';
import { isFactorTv, isPlatformWeb } from '../../../runtime/flags';
import { IsTablet } from '../../../runtime/runtimeGlobals';
import { readTheme } from '../../../theme/readTheme';
import { useTheme } from '../../../theme/ThemeContext';
import type { PinModalInputs } from '../pinModalInputs';
import { ProfileItem } from './ProfileItem';
import { getPinInputStyles } from './pinInputStyles';
import { Main as SequentialInput } from './sequentialInput/Main';
import type { Refusal } from './useViewModel';

/**
 * The parts of Refusal are optional, so the content can also be drawn without a check behind it; a
 * missing isBlocked leaves the cells editable.
 */
export interface PinInputModalContentProps extends PinModalInputs, Partial<Refusal> {
  /**
   * Shown when the opener gives no message, or an empty one.
   */
  defaultMessage?: string;
  isLoading?: boolean;
  /** After too many wrong PINs nothing can be entered for a while. */
  isBlocked?: boolean;
  /**
   * Gets the PIN as text, with its leading zeros.
   */
  onFinish?: (entry: { value: string }) => void;
}

/**
 * Stands in a cell in place of the digit, whose real text is in the unseen field above it. An
 * entered "0" is a non-empty string and so gets the dot too.
 */
const HIDDEN_DIGIT = '•';

/**
 * The margin separates the cells from the text above in portrait only. The opacity shows that the
 * cells take no input during a block.
 */
const baseStyles = StyleSheet.create({ belowText: { marginTop: 18 }, blocked: { opacity: 0.4 } });

/**
 * The order decides, since several flags can be set at once: the wrong PIN that starts a block
 * sets isIncorrectPin as well, and the viewer must read about the block. When the block ends
 * before a new entry, the text falls back to the one for a wrong PIN.
 */
function findFailure({ isBlocked, hasFailed, isIncorrectPin }: PinInputModalContentProps) {
  if (isBlocked) return 'pin.enter.blocked';
  if (hasFailed) return 'error.A00.body';
  return isIncorrectPin ? 'pin.enter.failure' : undefined;
}

export function PinInputModalContent(props: PinInputModalContentProps) {
  // A styles function given by the caller replaces getPinInputStyles as a whole, and nothing is
  // merged. To change just the cells, additionalInputStyles is enough.
  const { styles = getPinInputStyles, additionalInputStyles, profileWithPin, onForgotPin } = props;
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { height } = useWindowDimensions();
  const { isLandscape } = useDimensions();
  // Worked out at each render, so that turning the device gives new measures.
  const sheet = styles(theme, { isLandscape, height });
  // Only a phone on its side has no room for more than the digits.
  const hasRoom = !isLandscape || IsTablet.get() || isPlatformWeb;
  const message = props.message || props.defaultMessage;
  // Without a failure no text is drawn, but its wrapper stays and keeps the place.
  const failure = findFailure(props);

  return (
    <View style={sheet.mainContainer}>
      <View style={sheet.container}>
        {profileWithPin ? (
          <View style={sheet.profileContainer}>
            <View style={sheet.profileWrapper}>
              <ProfileItem profile={profileWithPin} />
            </View>
          </View>
        ) : null}
        {hasRoom ? <Text style={sheet.pleaseEnterText}>{message}</Text> : null}
        {isFactorTv ? (
          <>
            {props.title ? <Text style={sheet.title}>{props.title}</Text> : null}
            <Text style={sheet.pleaseEnterText}>{message}</Text>
          </>
        ) : null}
        <View
          style={[
            sheet.sequentialInputContainer,
            !isLandscape && baseStyles.belowText,
            props.isBlocked && baseStyles.blocked,
          ]}
        >
          <SequentialInput
            label={props.title || t('pin.enter.title')}
            disableFullscreenUI
            secureTextEntry
            numberOfInputs={NUMBER_OF_PIN_INPUTS}
            keyboardType="numeric"
            keyboardAppearance="dark"
            editable={!props.isBlocked}
            focusUnderlineStyle={sheet.focusUnderline}
            refusals={props.refusals}
            onFinish={props.onFinish}
            renderInput={({ focused, value }) => (
              <View
                style={[sheet.inputWrapper, additionalInputStyles, focused && sheet.focusedInput]}
              >
                <Text style={sheet.input}>{value ? HIDDEN_DIGIT : ''}</Text>
              </View>
            )}
          />
        </View>
        <View style={sheet.incorrectTextWrapper}>
          {failure ? (
            <Text style={sheet.incorrectText} accessibilityLiveRegion="polite">
              {t(failure)}
            </Text>
          ) : null}
          {props.isLoading ? (
            <Loader
              size="small"
              color={readTheme(theme).color.textPrimary}
              additionalStyles={sheet.loader}
            />
          ) : null}
        </View>
        {hasRoom && onForgotPin ? (
          <TertiaryButtonWithoutBg
            title={t('pin.enter.forgotPin')}
            onPress={onForgotPin}
            additionalContainerStyles={sheet.forgotPassButton}
          />
        ) : null}
      </View>
    </View>
  );
}
