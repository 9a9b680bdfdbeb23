import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { useMinute } from '@/base/time/minuteClock';
import type { ProgramModel } from '@/models/items';
import { getProgressPercentage } from '@/models/rules/assetHelpers';
import { useStore } from '@/state/store';
import { Promo, useConfirmationModal } from '@/ui';
import { choosePromos, createPromoData } from './promoData';
import type { useLivePrograms } from './useLivePrograms';

interface PromoBannerProps {
  program: ProgramModel;
  testID: string;
  style?: StyleProp<ViewStyle>;
}

export const bannerStyles = StyleSheet.create({
  corners: { borderRadius: Theme.BU / 4 },
  toCome: { borderRadius: Theme.BU / 4, backgroundColor: 'rgba(255, 255, 255, 0.06)' },
});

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
      style={[bannerStyles.corners, style]}
    />
  );
}

export type PromoSource = Pick<
  ReturnType<typeof useLivePrograms>,
  'confirmedAt' | 'isLoading' | 'isUpdating' | 'programs'
>;

/** The programmes of the banners. An ended one leaves, even where no other has come. */
export function usePromos({ programs, confirmedAt }: PromoSource, count: number): ProgramModel[] {
  const { categories, parentalLockConfig } = useStore((store) => ({
    categories: store.categories,
    parentalLockConfig: store.parentalLockConfig,
  }));
  const ids = useMinute((minute) =>
    choosePromos(programs, count, categories, parentalLockConfig, minute, confirmedAt)
      .map((program) => program.getId())
      .join(),
  ).split(',');
  return programs.filter((program) => ids.includes(String(program.getId())));
}
