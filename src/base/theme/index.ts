export { AppThemeContext, ThemeProvider, useAppTheme, withAppTheme } from './context';
export { androidContentOffset, fontStyles, globalStyles, normalize } from './styles';
export { Theme, Theme as default } from './theme';
