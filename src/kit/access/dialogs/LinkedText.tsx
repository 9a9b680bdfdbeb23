import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../primitives/Text';
import { useOpenURL } from '../../runtime/openUrl';
import { splitLinks } from './splitLinks';

interface LinkedTextProps {
  text: string;
  style?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** A text whose web addresses can be pressed. */
export function LinkedText({ text, style, linkStyle, testID }: LinkedTextProps) {
  const openURL = useOpenURL();
  return (
    <Text style={style} testID={testID}>
      {splitLinks(text).map(({ start, text: part, address }) =>
        address ? (
          <Text
            key={start}
            style={linkStyle}
            onPress={() => void openURL(address)}
            accessibilityRole="link"
          >
            {part}
          </Text>
        ) : (
          part
        ),
      )}
    </Text>
  );
}
