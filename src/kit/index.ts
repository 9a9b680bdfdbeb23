/**
 * The kit as applications built on it see it: components, contexts, data models with their guards,
 * names and values. Files of the kit import what they need directly, so that a page loads nothing
 * else.
 */
export {
  getContinueWatchingOffset,
  useContinueWatchingQuery,
} from './access/actions/continueWatching';
export type { PackshotAction } from './access/actions/packshotAction';
export { useAssetActions } from './access/actions/useAssetActions';
export * from './access/actions/useAssetBlockersValidation';
export { useShared as usePackshotActions } from './access/actions/useShared';
export { useUniversalNavigation } from './access/actions/useUniversalNavigation';
export {
  BlockedModal,
  DIALOG_MODAL_TEST_IDS,
  getBlockedModalStyles,
} from './access/dialogs/blockedModal/BlockedModal';
export { BlockModalTypes } from './access/dialogs/blockedModal/blockModalTypes';
export { useBlockedModal } from './access/dialogs/blockedModal/useBlockedModal';
export { GenericModal } from './access/dialogs/GenericModal';
export { useErrorModal } from './access/dialogs/useErrorModal';
export { WifiConnectionModal } from './access/dialogs/WifiConnectionModal';
export * from './access/kitModal/KitModalProvider';
export { AdobePrimetimeProvider } from './access/payTv/AdobePrimetimeProvider';
export * from './access/payTv/adobePrimetimeContext';
export { NativeWebView } from './access/payTv/nativeWebView';
export { PinProtectionProvider } from './access/pin/PinProtectionProvider';
export { KitPinInputModal } from './access/pin/pinInputModal/KitPinInputModal';
export { ProfileItem } from './access/pin/pinInputModal/ProfileItem';
export { getPinInputStyles } from './access/pin/pinInputModal/pinInputStyles';
export { SequentialInput } from './access/pin/pinInputModal/sequentialInput/SequentialInput';
export { useValidatePinQuery } from './access/pin/pinInputModal/useValidatePinQuery';
export type { PinModalInputs } from './access/pin/pinModalInputs';
export * from './access/pin/pinProtectionContext';
export { useAssetBlockers } from './access/pin/useAssetBlockers';
export { useAssetPinControl } from './access/pin/useAssetPinControl';
export { usePinProtectedScreen } from './access/pin/usePinProtectedScreen';
export * from './clients/clientTypes';
export * from './clients/dataClients';
export * from './clients/imageService';
export * from './clients/kitNavigation';
export * from './clients/layout';
export * from './clients/store/mobileStore';
export * from './clients/store/tvStore';
export { useShouldSignIn } from './clients/useShouldSignIn';
export * from './clients/webRouter';
export * from './constants/breakpoints';
export * from './constants/modelEnums';
export * from './constants/productScreens';
export * from './constants/queryKeys';
export * from './constants/screens';
export * from './constants/screenTable';
export * from './constants/timelineEvents';
export { default as ContentModal } from './controls/contentModal';
export { Loader } from './controls/coveringLoader/Loader';
export { DateTimePicker } from './controls/dateTimePicker/DateTimePicker';
export { Dialog, type DialogProps } from './controls/dialog/Dialog';
export { DoubleRow } from './controls/doubleRow/DoubleRow';
export { default as DropdownMenu, getDropdownMenuStyles } from './controls/dropdownMenu';
export { KitExpandableText as ExpandableText } from './controls/expandableText/KitExpandableText';
export { Input } from './controls/Input';
export { KitButton as Button } from './controls/KitButton';
export { KitMasterDetail as MasterDetail } from './controls/masterDetail/KitMasterDetail';
export { default as ModalPicker } from './controls/modalPicker';
export { getSeasonPickerStyles } from './controls/modalPicker/seasonPickerStyles';
export { KitPicker as Picker } from './controls/picker/KitPicker';
export { default as PickerItem } from './controls/pickerItem';
export {
  KitProgressBar as ProgressBar,
  ProgressBar as NativeProgressBar,
} from './controls/progressBar/ProgressBar';
export { Slider } from './controls/slider/Slider';
export { KitSplashScreenMain as SplashScreen } from './controls/splash/KitSplashScreen';
export { TabBar } from './controls/tabBar/TabBar';
export { default as Toggle } from './controls/toggle';
export { TopMenu } from './controls/topMenu/TopMenu';
export { BottomMenu, DrawerMenuWrapper, ScrollableText } from './controls/wrappers';
export * from './guards/ageClassification';
export * from './guards/appFeatures';
export * from './guards/appSettings';
export * from './guards/asset';
export * from './guards/assetKinds';
export * from './guards/blockItem';
export * from './guards/broadcast';
export * from './guards/channel';
export * from './guards/clip';
export * from './guards/decodedToken';
export * from './guards/device';
export * from './guards/dummyClient';
export * from './guards/edition';
export * from './guards/enumGuards';
export * from './guards/episode';
export * from './guards/event';
export * from './guards/externalAuthDetails';
export * from './guards/favorite';
export * from './guards/genre';
export * from './guards/image';
export * from './guards/liveEvent';
export * from './guards/mediaPipelineAnalysis';
export * from './guards/menuItem';
export * from './guards/movie';
export * from './guards/pageSection';
export * from './guards/person';
export * from './guards/playlist';
export * from './guards/primetime';
export * from './guards/product';
export * from './guards/profile';
export * from './guards/profileImage';
export * from './guards/purchase';
export * from './guards/rating';
export * from './guards/recording';
export * from './guards/recordingsFolder';
export * from './guards/reminder';
export * from './guards/season';
export * from './guards/series';
export * from './guards/stream';
export * from './guards/subscription';
export * from './guards/theme';
export * from './guards/themeColors';
export {
  IconGuard,
  IconsGuard,
  MergedDefaultIconsGuard,
  OtherIconsGuard,
} from './guards/themeIcons';
export * from './guards/timelineEvent';
export * from './guards/token';
export * from './guards/undeletableProfile';
export * from './guards/user';
export * from './guards/validPin';
export * from './guards/viewNode';
export { AssetLabel } from './rails/AssetLabel';
export { default as Packshot, getPackshotStyles } from './rails/packshot';
export type { PackshotProps } from './rails/packshot/packshotProps';
export { ProgressBar_Tarsil } from './rails/progressBar/ProgressBarTarsil';
export { getProgressBarStyles } from './rails/progressBar/progressBarStyles';
export { Main as SingleRow } from './rails/singleRow/Main';
export type { RailItem } from './rails/singleRow/railItem';
export type { SingleRowProps } from './rails/singleRow/SingleRow';
export { SingleRowLayout } from './rails/singleRow/SingleRowLayout';
export { SingleRowTextUnderRow } from './rails/singleRow/SingleRowTextUnderRow';
export { getSingleRowStyles } from './rails/singleRow/singleRowStyles';
export { setCrashReporter } from './runtime/reportFailure';
export { testableStyledComponentConfig } from './theme/testableStyledComponentConfig';
export * from './utilities/platformUtils';
