import { Text } from 'react-native';
import { Icon } from '../icon/Icon';
import { PressArea } from '../pressArea/PressArea';
import { headerIconStyles } from './headerStyles';

interface NavigationBarBackButtonProps {
  label: string;
  onPress: () => void;
  testID?: string;
  accessibilityLabel?: string;
}

/** The back control with a text, as tablets and browsers show it. */
export const NavigationBarBackButton = ({
  label,
  onPress,
  testID = 'back_button',
  accessibilityLabel = label,
}: NavigationBarBackButtonProps) => (
  <PressArea
    onPress={() => onPress()}
    testID={testID}
    accessibilityLabel={accessibilityLabel}
    style={headerIconStyles.backWithText}
  >
    <Icon name="arrow_left" style={headerIconStyles.back} />
    <Text style={headerIconStyles.backText}>{label}</Text>
  </PressArea>
);
