import { RefreshControl, type RefreshControlProps } from 'react-native';
import { Theme } from '@/base/theme';

const COLORS = [Theme.primaryActiveColor];

/** For `refreshControl` of a scroll view, which hands over further inputs. */
export const PullToRefresh = (props: RefreshControlProps) => (
  <RefreshControl colors={COLORS} tintColor={Theme.primaryActiveColor} {...props} />
);
