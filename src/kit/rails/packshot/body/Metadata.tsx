import { useTranslation } from 'react-i18next';
import { ASSET_TYPE } from '../../../constants/modelEnums';
import type { BodyProps } from './bodyProps';
import { defaultRenderPackshotTitle } from './defaultRenderers';
import type { PartContext } from './partTypes';

/** Which texts a tile shows: none of what is hidden from the viewer. */
export function Metadata({ body, context }: { body: BodyProps; context: PartContext }) {
  const { t } = useTranslation();
  const {
    renderPackshotTitle = defaultRenderPackshotTitle,
    type,
    index = 0,
    isObscured,
    testId = 'packshot',
  } = body;
  const isEpisode = type === ASSET_TYPE.EPISODE;
  return renderPackshotTitle(
    {
      styles: body.packshotTitleStyles,
      isGenre: body.isGenre,
      isGrid: body.isGrid,
      isChannel: body.isChannel,
      textPlacement: body.textPlacement,
      subtitle: isObscured ? t('asset.blocked.metadata') : (body.subtitle ?? ''),
      time: body.time,
      title: isObscured ? t('asset.blocked.title') : body.title,
      infoTestId: isEpisode ? `${type}_${index + 1}` : testId,
      isEpisode,
      isCustom: type === ASSET_TYPE.CUSTOM,
      isHighlighted: body.isHighlighted,
      orientation: body.orientation ?? 'landscape',
      imageStyles: { width: body.packshotWidth ?? 0, height: body.packshotHeight ?? 0 },
    },
    context,
  );
}
