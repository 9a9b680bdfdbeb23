import { useMinute } from '@/base/time/minuteClock';
import { t } from '@/base/translations';
import type { Playouts } from '@/models/records/onDemand';
import { useLookUp } from '@/shared/form';
import { NoticeScene } from '@/shared/notice/NoticeScene';
import { useStore } from '@/state/store';
import { getPackageTexts } from './packageTexts';

interface PackageInfoSceneProps {
  /** Shown until the newest record is there. */
  known?: Playouts;
  close: () => void;
  /** Leads to the full package. */
  onContinue: () => void;
}

/** The viewer may have watched a film since the record was fetched. */
function usePlayouts(known: Playouts | undefined): Playouts | undefined {
  const appManager = useStore((store) => store.appManager);
  const { vod } = appManager.getApi().corvaneConnector;
  // After a failure what is known stands.
  return useLookUp([], () => vod.getPlayouts('VOYO')).answer ?? known;
}

/** What the viewer's VOYO package still gives. */
export function PackageInfoScene({ known, close, onContinue }: PackageInfoSceneProps) {
  const playouts = usePlayouts(known);
  const minute = useMinute((now) => now);
  const { title, description, offer } = (playouts && getPackageTexts(playouts, minute)) ?? {
    title: t(playouts?.packageDescriptionString ?? ''),
  };
  return (
    <NoticeScene
      logo="voyo_logo"
      title={title}
      message={[description ?? '', offer ?? '']}
      close={close}
      buttons={
        offer
          ? [
              {
                title: t('PARTNER.VOYO.CONTINUE_ORDER_PACKAGE2_BTN_MOBILES'),
                onPress: onContinue,
              },
              { title: t('PARTNER.VOYO.CLOSE_BTN'), onPress: close, isSecondary: true },
            ]
          : [{ title: t('PARTNER.VOYO.UNDERSTAND_BTN'), onPress: close }]
      }
    />
  );
}
