export { Packshot_Tarsil_ForwardRef as default } from './Packshot';
export { Packshot_Tarsil_Mobile as View } from './PackshotTile';
export { getPackshotStyles } from './packshotStyles';
