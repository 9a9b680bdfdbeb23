import { StyleSheet, Text } from 'react-native';
import { Theme } from '@/base/theme';
import { Background } from '@/ui';

const styles = StyleSheet.create({
  text: {
    marginHorizontal: 20,
    fontFamily: Theme.regularFont,
    fontSize: Theme.primaryFontSize,
    color: Theme.primaryTextColor,
  },
});

/** For entries of the menu that the CMS keeps for texts; it sends none yet. */
export const TextPage = () => <Background />;

export const RentalsBrowse = () => (
  <Background>
    <Text style={styles.text}>My Rentals Browse</Text>
  </Background>
);
