import { useIsFocused } from '@react-navigation/native';
import { useBackKey } from '@/ui';

/** The back key closes what lies open beside the guide before it leaves the guide itself. */
export function useCloseOnBack(isOpen: boolean, close: () => void): void {
  const isFocused = useIsFocused();
  useBackKey(close, isOpen && isFocused);
}
