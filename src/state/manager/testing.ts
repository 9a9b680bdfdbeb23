import { DeviceStorage } from '@/base/storage';
import { Api } from '@/data/api';
import { type DemoBackEnd, makeDemoConfig } from '@/data/testing/demoApi';
import type { ConnectorError } from '@/models/failures/connectorError';
import { AppManager } from './appManager';

/** The app as it starts on a device whose stored records are those of this test file. */
export function makeManager(demo: DemoBackEnd): AppManager {
  class DemoApi extends Api {
    constructor(onError: (error: ConnectorError) => void) {
      super(onError, makeDemoConfig(demo.url));
    }
  }
  return new AppManager(new DeviceStorage(), DemoApi);
}
