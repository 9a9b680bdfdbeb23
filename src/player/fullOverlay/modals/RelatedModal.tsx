import { useKitNavigation } from '@/kit/clients/kitNavigation';
import type { Asset } from '@/kit/guards/asset';
import { Packshot_Tarsil_ForwardRef } from '@/kit/rails/packshot/Packshot';
import type { RailTileProps } from '@/kit/rails/singleRow/useSingleRowItem';
import { closeModal, modalType, usePlayerUIContext } from '../../overlayState/overlayState';
import type { PlayerModalProps } from '../modalProps';
import { updatePlaybackContent } from '../updatePlaybackContent';
import { getRailTileStyles, RailLayer, TileRail } from './railLayout';

const renderItem = (props: RailTileProps) => (
  <Packshot_Tarsil_ForwardRef
    {...props}
    styles={getRailTileStyles}
    title={props.item.title ?? undefined}
  />
);

/** Lets the viewer go on with something like what plays. */
export function RelatedModal({ relatedItems }: Pick<PlayerModalProps, 'relatedItems'>) {
  const { dispatch } = usePlayerUIContext() ?? {};
  const navigation = useKitNavigation();
  const play = (item: Asset) => {
    dispatch?.(closeModal(modalType.related));
    updatePlaybackContent(navigation, item);
  };
  return (
    <RailLayer type={modalType.related}>
      <TileRail
        key="RelatedRow"
        title="Related"
        items={relatedItems}
        onItemPress={play}
        renderPackshot={renderItem}
      />
    </RailLayer>
  );
}
