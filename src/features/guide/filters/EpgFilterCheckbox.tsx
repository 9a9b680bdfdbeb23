/*
 * Draws a box of fixed size and puts a check icon in it when isChecked is true. It keeps no state,
 * and the box stays when the icon goes, so what stands beside it in a row doesn't shift.
 */
import { StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import { IconComponent } from '@/kit/runtime/IconComponent';

const TICK = 20;

const styles = StyleSheet.create({
  box: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 15,
    backgroundColor: '#EDEDED',
    borderWidth: 1,
    borderColor: Theme.secondaryTextColor,
    borderRadius: 3,
  },
});

/** Shows a tick; the row around it takes the press. */
export const EpgFilterCheckbox = ({ isChecked }: { isChecked: boolean }) => (
  <View style={styles.box}>
    {isChecked ? (
      <IconComponent
        iconFont="fontAwesome"
        iconName="check"
        iconColor={Theme.switchTrueColor}
        size={TICK}
      />
    ) : null}
  </View>
);
