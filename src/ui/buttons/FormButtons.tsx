import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { Button, type ButtonProps } from './Button';

type FormButton = Pick<ButtonProps, 'title' | 'onPress' | 'isSecondary' | 'isDisabled' | 'testID'>;

interface FormButtonsProps {
  buttons: readonly (FormButton | false)[];
  /** Side by side, as long as the labels have the room; by itself wherever height is what lacks. */
  isWide?: boolean;
  style?: StyleProp<ViewStyle>;
}

const WIDTH = 300;
/** Of two answers side by side. */
export const FORM_BUTTONS_WIDTH = 500;

const styles = StyleSheet.create({
  column: {
    alignSelf: 'center',
    width: WIDTH,
    maxWidth: '100%',
    gap: Theme.BU,
    marginTop: Theme.BU,
  },
  // Reversed: the first button, which goes on, stands at the right.
  row: { flexDirection: 'row-reverse', flexWrap: 'wrap', width: FORM_BUTTONS_WIDTH },
  inRow: { flex: 1 },
});

const inRow = { button: styles.inRow };

/** The answers below a form or a dialog: the way on and, where there is one, the way out. */
export function FormButtons({ buttons, isWide, style }: FormButtonsProps) {
  const { width, height } = useWindowDimensions();
  const shown = buttons.filter((button) => button !== false);
  const isRow = (isWide ?? (Device.isTabletOrWeb || width > height)) && shown.length > 1;
  return (
    <View style={[styles.column, isRow && styles.row, style]}>
      {shown.map((button) => (
        <Button key={button.title} {...button} style={isRow ? inRow : undefined} />
      ))}
    </View>
  );
}
