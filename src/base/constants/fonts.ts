import { Platform } from 'react-native';

const light = require('@assets/runtime/fonts/HankenGrotesk-Light.ttf');
const regular = require('@assets/runtime/fonts/HankenGrotesk-Regular.ttf');
const medium = require('@assets/runtime/fonts/HankenGrotesk-Medium.ttf');
const semiBold = require('@assets/runtime/fonts/HankenGrotesk-SemiBold.ttf');
const bold = require('@assets/runtime/fonts/HankenGrotesk-Bold.ttf');
const black = require('@assets/runtime/fonts/HankenGrotesk-Black.ttf');
const robotoBold = require('@assets/runtime/fonts/Roboto-Bold.ttf');

/** Packaged fonts by the names that styles ask for, to be loaded before the first page. */
export const FONTS = Object.freeze({
  // The family's real thin weight is hard to read on dark pages.
  'BrevaneNext-Thin': light,
  'BrevaneNext-Regular': regular,
  'BrevaneNext-Medium': medium,
  'BrevaneNext-Bold': bold,
  'BrevaneNext-Ultra': black,
  'HK Grotesk Regular': regular,
  'HK Grotesk Medium': medium,
  'HK Grotesk SemiBold': semiBold,
  'HK Grotesk Bold': bold,
  'Roboto Bold': robotoBold,
  // iOS asks for the family alone; the kit's texts there are all medium or heavier.
  'HK Grotesk': semiBold,
  // Elsewhere this is the system's own font, which texts without a style are drawn in.
  ...(Platform.OS === 'ios' ? { Roboto: robotoBold } : null),
}) satisfies Readonly<Record<string, number>>;
