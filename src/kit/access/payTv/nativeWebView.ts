import { IOSNativeWebView } from '@/platform/primetime';
import { isPlatformIos } from '../../runtime/flags';

/** Elsewhere a provider's page needs no view of the application. */
export const NativeWebView = isPlatformIos ? IOSNativeWebView : undefined;
