import type { TextStyle, ViewStyle } from 'react-native';
import { Text, type TextProps } from '@/kit/primitives/Text';
import { View, type ViewProps } from '@/kit/primitives/View';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { getFont } from '@/kit/theme/getFont';
import { useTheme } from '@/kit/theme/ThemeContext';
import { withAlpha } from '@/kit/utilities/colors';
import { getSizeForDevice } from '../../overlayState/sizes';
import { getClassificationsStyles } from './Classifications';

// How the block that tells what plays is laid out.

const START: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-start',
};

const content: ViewStyle = { ...START, paddingLeft: 12, maxHeight: 100, width: '100%' };
const channel: ViewStyle = { flexDirection: 'row', paddingRight: 12 };
const texts: ViewStyle = {
  flex: 1,
  flexDirection: 'column',
  alignItems: 'flex-start',
  justifyContent: 'center',
};
/** Without the limit a browser lets a long title run out of the picture. */
const titleRow: ViewStyle = { ...START, maxWidth: '100%' };
/** The rows below the title hang from it, so that title and logo share one middle. */
const rowsPlace: ViewStyle = { position: 'relative', height: 0, width: '100%' };
/** The time of day keeps to one line below the shortest title. */
const LEAST_ROW = getSizeForDevice(160, 320);
const rows: ViewStyle = {
  position: 'absolute',
  top: 3,
  left: 0,
  width: '100%',
  minWidth: LEAST_ROW,
};

type PartProps = ViewProps & { own: ViewStyle };
const Part = ({ own, style, ...rest }: PartProps) => <View {...rest} style={[own, style]} />;

export const MetadataContent = (props: ViewProps) => <Part own={content} {...props} />;
export const ChannelContainer = (props: ViewProps) => <Part own={channel} {...props} />;
export const MetadataTextContent = (props: ViewProps) => <Part own={texts} {...props} />;
export const TitleContainer = (props: ViewProps) => <Part own={titleRow} {...props} />;
export const SubTitleRowsContainer = (props: ViewProps) => <Part own={rowsPlace} {...props} />;
export const SubTitleRows = (props: ViewProps) => <Part own={rows} {...props} />;

export const Title = ({ style, ...rest }: TextProps) => (
  <Text {...rest} style={[{ overflow: 'hidden', flexShrink: 1 }, style]} />
);

const getSubTitleStyles = createThemedStyles((_reading, theme) => {
  const look: TextStyle = { color: 'white', opacity: 0.8, textAlign: 'center' };
  return {
    h5: { ...getFont(theme, 'h5'), ...look },
    h6: { ...getFont(theme, 'h6'), ...look },
  };
});

export function SubTitle({ font = 'h5', style, ...rest }: TextProps & { font?: 'h5' | 'h6' }) {
  const { theme } = useTheme();
  return <Text {...rest} style={[getSubTitleStyles(theme)[font], style]} />;
}
export const SubTitle2 = (props: TextProps) => <SubTitle font="h6" {...props} />;

export const getMetadataClassificationsStyles = createThemedStyles(({ color }, theme) => ({
  ...getClassificationsStyles(theme),
  separator: {
    ...getFont(theme, 'h5', true),
    color: withAlpha(color.textPrimary, 0.6),
    marginRight: 1,
  },
}));
