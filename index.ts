// Installs the loader of lazily imported parts.
import 'expo';
import { AppRegistry, type RootTag } from 'react-native';
import { bundleEntry } from '@/startUp/bundleEntry';

// The generated Android and iOS projects run "main".
for (const name of ['App', 'main']) AppRegistry.registerRunnable(name, bundleEntry);

// Browsers have nobody who would call the runnable.
if (typeof document !== 'undefined') {
  AppRegistry.runApplication('App', {
    rootTag: document.getElementById('root') as unknown as RootTag,
    initialProps: {},
  });
}
