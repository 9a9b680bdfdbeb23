import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * The player lies over all pages and opens with what it is to play. A link that only names it leads
 * back to where it was followed.
 */
export function PlayerRoute() {
  const navigation = useNavigation();
  useEffect(() => {
    if (navigation.canGoBack()) navigation.goBack();
  }, [navigation]);
  return null;
}
