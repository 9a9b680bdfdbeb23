// Installs the loader of lazily imported parts.
import 'expo';
import { AppRegistry, type RootTag } from 'react-native';
import { bundleEntry } from '@/startUp/bundleEntry';

AppRegistry.registerRunnable('App', bundleEntry);

// Browsers have nobody who would call the runnable.
if (typeof document !== 'undefined') {
  AppRegistry.runApplication('App', {
    rootTag: document.getElementById('root') as unknown as RootTag,
    initialProps: {},
  });
}
