import { type ComponentType, useEffect, useState } from 'react';
import { LogBox, View } from 'react-native';
import { initializeState } from '@/base/device';
import { darkenScrollbars } from '@/platform/scrollbars';
import { limitTextScale } from '@/platform/textScale';
import { silenceUnnamedPictures } from '@/platform/unnamedPictures';
import { CrashBoundary } from './CrashBoundary';
import { findDevelopmentPage } from './developmentPages';
import { loadFonts } from './fonts';

const LARGEST_TEXT_SCALE = 1.2;

LogBox.ignoreAllLogs();
limitTextScale(LARGEST_TEXT_SCALE);
silenceUnnamedPictures();
darkenScrollbars();

/**
 * The root component and all it imports read the device record while their modules load, so they
 * are loaded only once that record is filled.
 */
async function loadRoot(): Promise<ComponentType> {
  const fonts = loadFonts();
  try {
    await initializeState();
  } catch (error) {
    console.error('Device initialisation failed!', error);
  }
  const developmentPage = await findDevelopmentPage();
  if (!developmentPage) return (await import('./App')).default;
  await fonts;
  return developmentPage();
}

function LoadedRoot() {
  const [Root, setRoot] = useState<ComponentType>();

  useEffect(() => {
    loadRoot().then(
      (component) => setRoot(() => component),
      // What could not be loaded counts like what could not be drawn.
      (error) =>
        setRoot(() => {
          throw error;
        }),
    );
  }, []);

  return Root ? <Root /> : <View style={{ flex: 1, backgroundColor: 'black' }} />;
}

export const AppLoader = () => (
  <CrashBoundary>
    <LoadedRoot />
  </CrashBoundary>
);
