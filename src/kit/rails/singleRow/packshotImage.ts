import { ASSET_TYPE } from '../../constants/modelEnums';
import { isChannel } from '../../guards/assetKinds';
import type { PageSection } from '../../guards/pageSection';
import { type RailItem, SEE_ALL_ITEM_ID } from './railItem';

/** The path of the picture that suits the form of the section's tiles; a channel shows its programme. */
export function getPackshotImage(item: RailItem, { display }: PageSection): string {
  const pictures = (isChannel(item) && item.broadcastMetadata) || item;
  const { poster, still, background, heroPortrait, heroLandscape, backgroundPortrait } = pictures;
  if (item.type === ASSET_TYPE.CUSTOM && item.id !== SEE_ALL_ITEM_ID)
    return backgroundPortrait || background || '';
  return display === 'portrait'
    ? poster || heroPortrait || backgroundPortrait || still || ''
    : still || heroLandscape || background || '';
}
