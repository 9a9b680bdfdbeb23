import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { Button, type ButtonProps } from '@/ui';

type FormButton = Pick<ButtonProps, 'title' | 'onPress' | 'isSecondary' | 'isDisabled' | 'testID'>;

const WIDTH = 300;
const ROW_WIDTH = 500;

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: WIDTH, maxWidth: '100%', gap: 12, marginTop: Theme.BU },
  // Reversed: the first button, which goes on, stands at the right.
  row: { flexDirection: 'row-reverse', width: ROW_WIDTH },
  inRow: { flex: 1 },
});

const inRow = { button: styles.inRow };

/** The way on and, where there is one, the way out: side by side where there is room. */
export function FormButtons({ buttons }: { buttons: (FormButton | false)[] }) {
  const shown = buttons.filter((button) => button !== false);
  const isRow = Device.isTabletOrWeb && shown.length > 1;
  return (
    <View style={[styles.column, isRow && styles.row]}>
      {shown.map((button) => (
        <Button key={button.title} {...button} style={isRow ? inRow : undefined} />
      ))}
    </View>
  );
}
