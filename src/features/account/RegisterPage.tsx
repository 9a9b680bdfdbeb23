/*
 * Shows a bare page with a title and, when it was opened from the sign-in page, leads back there
 * as it goes away.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { globalStyles, Theme } from '@/base/theme';
import type { SectionRoutes } from '@/models/routes';

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 80,
    backgroundColor: Theme.primaryBackgroundColor,
  },
});

export function RegisterPage() {
  const navigation = useNavigation();
  const params = useRoute().params as SectionRoutes['Register'];
  // The page can be opened without params, which counts as not coming from sign-in.
  const fromLogin = params?.fromLogin ?? false;

  useEffect(() => {
    if (!fromLogin) return;
    // Returned as the effect's cleanup, so it runs on unmount and not when the page opens.
    return () => navigation.navigate('Login');
  }, [fromLogin, navigation]);
  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={globalStyles.title}>
        Register
      </Text>
    </View>
  );
}
