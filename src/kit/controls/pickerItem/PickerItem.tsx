import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ZindarsIcon } from '../../primitives/Icon';
import { Interactable } from '../../primitives/Interactable';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { isPlatformAndroid } from '../../runtime/flags';
import { overridable } from '../../runtime/overridable';
import type { StyleFunction } from '../../theme/createThemedStyles';
import { readTheme } from '../../theme/readTheme';
import { useTheme } from '../../theme/ThemeContext';

interface PickerItemSheet {
  container?: ViewStyle;
  textStyle?: TextStyle;
}

export interface PickerItemProps {
  title: string | number;
  onPress?: () => void;
  color?: string;
  styles?: StyleFunction<PickerItemSheet>;
  additionalContainerStyles?: StyleProp<ViewStyle>;
  additionalTextStyles?: StyleProp<TextStyle>;
  /** Otherwise it only shows its title. */
  focusEnabled?: boolean;
  /** With the icon of what opens. */
  isDropdown?: boolean;
  iconSize?: number;
  buttonTestID?: string;
}

const SHEET: PickerItemSheet = {
  container: { backgroundColor: 'transparent', flexDirection: 'row', alignItems: 'center' },
  textStyle: {
    textAlign: 'center',
    fontSize: 20,
    lineHeight: isPlatformAndroid ? 40 : 50,
    fontWeight: 'bold',
  },
};

export const getPickerItemStyles: StyleFunction<PickerItemSheet> = () => SHEET;

const ICON_OPACITY = { opacity: 0.5 };

function PickerItemView({
  title,
  onPress = () => {},
  color = '#fff',
  styles = getPickerItemStyles,
  additionalContainerStyles,
  additionalTextStyles,
  focusEnabled = true,
  isDropdown = false,
  iconSize = 30,
  buttonTestID = '',
}: PickerItemProps) {
  const { theme } = useTheme();
  const sheet = styles(theme);
  const { iconFont = '', iconName = '' } = readTheme(theme).icons.common.dropdownExpand;
  const style = [sheet.container, additionalContainerStyles];
  const content = (
    <>
      <Text style={[{ color }, sheet.textStyle, additionalTextStyles]}>{title}</Text>
      {isDropdown ? (
        <ZindarsIcon
          font={iconFont}
          name={iconName}
          color={color}
          size={iconSize}
          style={ICON_OPACITY}
        />
      ) : null}
    </>
  );
  if (!focusEnabled) {
    return (
      <View style={style} testID={buttonTestID}>
        {content}
      </View>
    );
  }
  return (
    <Interactable style={style} onPress={onPress} testID={buttonTestID}>
      {content}
    </Interactable>
  );
}

export const PickerItem = overridable(PickerItemView, 'PickerItem');
