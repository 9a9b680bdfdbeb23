import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** The record dialog needs an item, which only its openers have; the page by itself closes at once. */
export function RecordPageRoute() {
  const navigation = useNavigation();
  useEffect(() => {
    if (navigation.canGoBack()) navigation.goBack();
  }, [navigation]);
  return null;
}
