export {
  AppThemeContext,
  type AppThemeValue,
  type CmsTheme,
  ThemeProvider,
  useAppTheme,
  withAppTheme,
} from './context';
export { androidContentOffset, fontStyles, globalStyles, normalize } from './styles';
export { type AppTheme, Theme, Theme as default } from './theme';
