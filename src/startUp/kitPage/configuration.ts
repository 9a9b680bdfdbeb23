import { ASSET_TYPE } from '@/kit/constants/modelEnums';

/** What an application gives the kit at its start. The CMS lays its own features over these. */
export const CONFIGURATION = {
  features: {
    pinProtection: { scope: { profileManagement: 5 } },
    casting_options: { chromecast: 'none' },
  },
  assetTypes: {
    [ASSET_TYPE.CLIP]: { action: { detail: false, player: true } },
  },
};
