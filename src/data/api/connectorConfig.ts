/*
 * Builds the connector's settings from the app constants, and reads Device.isWeb at each call to
 * choose a maximum timeout of 30,000 on the web or 10,000 elsewhere.
 */
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import type { ConnectorConfig } from '@/models/records/config';

const TIMEOUT_WEB = 30_000;
const TIMEOUT_PHONE = 10_000;

/** The addresses of the build and the patience of the device. */
export const makeConnectorConfig = (): ConnectorConfig => ({
  tolva: { baseUrl: APP_CONSTANTS.TOLVA_URI },
  corvane: {
    baseUrl: APP_CONSTANTS.CORVANE_URI,
    serviceId: APP_CONSTANTS.CORVANE_ID,
    applicationId: APP_CONSTANTS.CORVANE_APP_ID,
  },
  adSkipping: { baseUrl: APP_CONSTANTS.AD_PROVIDER_URI },
  extras: { maxTimeOut: Device.isWeb ? TIMEOUT_WEB : TIMEOUT_PHONE },
});
