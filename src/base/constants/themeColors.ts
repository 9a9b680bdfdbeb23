/** The colours that an operator's record may replace. */
export const THEME_COLORS = {
  primaryBackgroundColor: '#000000',
  secondaryBackgroundColor: '#100E12',
  primaryTextColor: '#EBEBEB',
  secondaryTextColor: '#A4A4A4',
  lightThemeTextColor: '#4B4B4B',
  labelTextColor: '#7C7C7C',
  alertTextColor: '#262626',
  primaryActiveColor: '#E20074',
  primaryButtonBackgroundColor: '#E20074',
  primaryButtonBorderColor: '#B2005C',
  primaryLinkColor: '#00A0DE',
  activeColor: '#00A0DE',
  secondaryButtonBackgroundColor: '#262626',
  secondaryButtonBorderColor: '#6C6C6C',
  positiveColor: '#335a08',
  negativeColor: '#6d0001',
  placeholderTextColor: '#6C6C6C',
  switchTrueColor: '#6BB324',
  switchFalseColor: '#EDEDED',
};

export type ThemeColors = typeof THEME_COLORS;
