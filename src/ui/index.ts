export { getItemsInWindow, type IndexRange } from '@/kit/scrolling/itemsInWindow';
export { useDrawnRange } from '@/kit/scrolling/useDrawnRange';
export { useFixedWindow } from '@/kit/scrolling/useFixedWindow';
export { useMouseDrag } from '@/kit/scrolling/useMouseDrag';
export { useScrollPlace } from '@/kit/scrolling/useScrollPlace';
export { useScrollTo } from '@/kit/scrolling/useScrollTo';
export { Background, SharedBackgroundContext } from './background/Background';
export { FadeView } from './background/FadeView';
export { SplashScreen } from './background/SplashScreen';
export { BigButton } from './buttons/BigButton';
export { Button } from './buttons/Button';
export { ButtonWithChildren } from './buttons/ButtonWithChildren';
export { FORM_BUTTONS_WIDTH, FormButtons } from './buttons/FormButtons';
export { Link } from './buttons/Link';
export { MenuButton } from './buttons/MenuButton';
export { AssetList } from './content/AssetList';
export { CategoryLink } from './content/CategoryLink';
export { ExpandableText } from './content/ExpandableText';
export { Promo, type PromoData } from './content/Promo';
export { Wizard } from './content/Wizard';
export { Alert } from './dialogs/Alert';
export { ConfirmationModal, type ConfirmationModalProps } from './dialogs/ConfirmationModal';
export {
  ConfirmationModalContext,
  type ConfirmationModalContextValue,
  useConfirmationModal,
  withConfirmationModal,
} from './dialogs/confirmationModalContext';
export { FullRecordStorageDialog } from './dialogs/FullRecordStorageDialog';
export { ModalHeader } from './dialogs/ModalHeader';
export { NOTICE_WIDTH, Notice, type NoticeProps } from './dialogs/Notice';
export { TextDialog } from './dialogs/TextDialog';
export { MODAL_THEME_TYPE, ThemedModal as Modal } from './dialogs/ThemedModal';
export { useIsLow } from './dialogs/useIsLow';
export { DraggableList, DragHandle, type RowDrag } from './draggableList';
export { Icon } from './icon/Icon';
export { loadIcons } from './icon/loadIcons';
export { CancelableTextInput } from './inputs/CancelableTextInput';
export { Checkbox } from './inputs/Checkbox';
export { CustomKeyboardAvoidingView } from './inputs/CustomKeyboardAvoidingView';
export { OptionsSelectBox } from './inputs/OptionsSelectBox';
export { PasswordInput } from './inputs/PasswordInput';
export { SearchBox } from './inputs/SearchBox';
export { TextField } from './inputs/TextField';
export { useBackKey } from './inputs/useBackKey';
export { useKeys } from './inputs/useKeys';
export {
  DETAIL_VIEW_TEST_ID,
  MASTER_VIEW_TEST_ID,
  MasterDetail,
} from './masterDetail/MasterDetail';
export type { MasterDetailOption, MasterWrapperProps } from './masterDetail/types';
export { LIST_COLORS } from './navigationPicker/listColors';
export {
  NavigationPicker,
  navigationPickerLineHeight,
  type PickerItem,
} from './navigationPicker/NavigationPicker';
export { NavigationPickerHeader } from './navigationPicker/NavigationPickerHeader';
export { useOpenList } from './navigationPicker/useOpenList';
export { Picker } from './picker/Picker';
export { Picture } from './picture/Picture';
export { PinInput } from './pinInput/PinInput';
export { PinInputModal } from './pinInput/PinInputModal';
export type { PinInputProps, PinValidationResult } from './pinInput/types';
export { usePinCheck } from './pinInput/usePinCheck';
export { hoverStyles } from './pressArea/hoverStyles';
export { PressArea } from './pressArea/PressArea';
export { ALL_EDGES, SafeArea } from './safeArea/SafeArea';
export { DEFAULT_FAV_SETTINGS_TAB } from './settings/favoriteSettingsTabs';
export { LabeledSwitch } from './settings/LabeledSwitch';
export { SectionListHeader, SectionListItem, sectionListStyles } from './settings/sectionList';
export { ActivityIndicator } from './widgets/ActivityIndicator';
export { CustomNavTitle } from './widgets/CustomNavTitle';
export { Footer } from './widgets/Footer';
export { Hr } from './widgets/Hr';
export { InfoBox } from './widgets/InfoBox';
export { LineIndicator } from './widgets/LineIndicator';
export { NoDataText } from './widgets/NoDataText';
export { PageNotice } from './widgets/PageNotice';
export { PullToRefresh } from './widgets/PullToRefresh';
export { Rating } from './widgets/Rating';
export { Ring } from './widgets/Ring';
export { TextHeader } from './widgets/TextHeader';
