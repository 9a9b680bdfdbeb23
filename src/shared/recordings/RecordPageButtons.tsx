import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { FORM_BUTTONS_WIDTH, FormButtons } from '@/ui';
import { RadioButtonSelectBox } from './RadioButtonSelectBox';
import { pageConfig, type RecordingPage } from './recordingPages';

interface RecordPageButtonsProps {
  page: RecordingPage;
  onCancel: () => void;
  /** Gets whether the second option, the whole series, is chosen. */
  onAccept: (isSeries: boolean) => void;
  isLandscape?: boolean;
  displayExitCancel?: boolean;
  isAcceptDisabled?: boolean;
  /** The choice of platforms. */
  children?: ReactNode;
}

const styles = StyleSheet.create({
  // Each list shares its edge with one of the buttons below.
  landscape: {
    alignSelf: 'center',
    flexDirection: 'row',
    gap: Theme.BU,
    width: FORM_BUTTONS_WIDTH,
    maxWidth: '100%',
  },
  inRow: { flex: 1 },
});

export function RecordPageButtons({
  page,
  onCancel,
  onAccept,
  isLandscape = false,
  displayExitCancel = true,
  isAcceptDisabled = false,
  children,
}: RecordPageButtonsProps) {
  const { width, height } = useWindowDimensions();
  // A phone held sideways has no height for both.
  const isRow = isLandscape || (Device.isPhone && width > height);
  const { buttonTitle, buttons } = pageConfig[page](false);
  const [options, setOptions] = useState(buttons ?? []);
  const optionList =
    options.length > 0 ? (
      <View style={isRow && styles.inRow}>
        <RadioButtonSelectBox
          items={options}
          onSelect={(_item, _index, marked) => setOptions(marked)}
        />
      </View>
    ) : null;
  return (
    <>
      {isRow ? (
        <View style={styles.landscape}>
          {optionList}
          {children ? <View style={styles.inRow}>{children}</View> : null}
        </View>
      ) : (
        <>
          {children}
          {optionList}
        </>
      )}
      <FormButtons
        isWide={isLandscape || undefined}
        buttons={[
          {
            title: t(buttonTitle),
            onPress: () => onAccept(options[1]?.isSelected ?? false),
            isSecondary: !displayExitCancel,
            isDisabled: isAcceptDisabled,
            testID: 'record_button',
          },
          displayExitCancel && {
            title: t('RECORDINGS.BTN_CANCEL'),
            onPress: onCancel,
            isSecondary: true,
            testID: 'cancel_button',
          },
        ]}
      />
    </>
  );
}
