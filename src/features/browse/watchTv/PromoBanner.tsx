import { useNavigation } from '@react-navigation/native';
import type { ImageStyle, StyleProp } from 'react-native';
import { useMinute } from '@/base/time/minuteClock';
import type { ProgramModel } from '@/models/items';
import { getProgressPercentage } from '@/models/rules/assetHelpers';
import { useStore } from '@/state/store';
import { Promo, useConfirmationModal } from '@/ui';
import { choosePromos, createPromoData } from './promoData';

interface PromoBannerProps {
  program: ProgramModel;
  testID: string;
  style?: StyleProp<ImageStyle>;
}

/** One programme that is on now; leads to its details. */
export function PromoBanner({ program, testID, style }: PromoBannerProps) {
  const navigation = useNavigation();
  const { setProtectedContent } = useConfirmationModal();
  const parentalLockConfig = useStore((store) => store.parentalLockConfig);
  const progress = useMinute(() => getProgressPercentage(program));
  const promo = createPromoData(program, parentalLockConfig, progress);
  const open = () => navigation.navigate('Details', { item: program });
  return (
    <Promo
      testID={testID}
      data={promo}
      onItemPress={() => {
        if (promo.isBlocked || promo.isAdultLocked) setProtectedContent(program, open);
        else open();
      }}
      style={style}
    />
  );
}

/** The programmes of the banners. An ended one leaves, even where no other has come. */
export function usePromos(programs: ProgramModel[], count: number): ProgramModel[] {
  const { categories, parentalLockConfig } = useStore((store) => ({
    categories: store.categories,
    parentalLockConfig: store.parentalLockConfig,
  }));
  const ids = useMinute((minute) =>
    choosePromos(programs, count, categories, parentalLockConfig, minute)
      .map((program) => program.getId())
      .join(),
  ).split(',');
  return programs.filter((program) => ids.includes(String(program.getId())));
}
