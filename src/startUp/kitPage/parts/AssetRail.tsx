import type { useAssetActions } from '@/kit/access/actions/useAssetActions';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { ASSET_TYPE } from '@/kit/constants/modelEnums';
import { VEBO_DEFAULT_SCREENS as SCREEN } from '@/kit/constants/screens';
import type { PageSection } from '@/kit/guards/pageSection';
import type { RailItem } from '@/kit/rails/singleRow/railItem';
import { SingleRow } from '@/kit/rails/singleRow/SingleRow';
import { getSingleRowStyles } from '@/kit/rails/singleRow/singleRowStyles';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { getInset } from './pageStyles';

export type AssetActions = ReturnType<typeof useAssetActions>;

const getRailStyles = createThemedStyles((_reading, theme) => {
  const sheet = getSingleRowStyles(theme);
  const inset = getInset();
  return {
    ...sheet,
    title: { ...sheet.title, paddingLeft: inset },
    content: { ...sheet.content, paddingLeft: inset, paddingRight: inset },
  };
});

/** What a press on an item of a section opens. */
export function useItemPress(actions: AssetActions) {
  const navigation = useKitNavigation();
  return (item: RailItem, section: PageSection) => {
    if (item.type !== ASSET_TYPE.CUSTOM) {
      void actions.handlePackshotPress({ asset: item, action: section.actionForAllItems });
    } else if (item.target?.type === ASSET_TYPE.EPG) {
      navigation.navigate(SCREEN.TV_GUIDE);
    } else {
      navigation.navigate(SCREEN.SEE_ALL, { sectionId: item.target?.link, title: item.title });
    }
  };
}

interface AssetRailProps {
  section: PageSection;
  actions: AssetActions;
}

export function AssetRail({ section, actions }: AssetRailProps) {
  const navigation = useKitNavigation();
  const press = useItemPress(actions);
  return (
    <SingleRow
      title={section.label ?? ''}
      section={section}
      itemLimit={section.itemLimit ?? undefined}
      styles={getRailStyles}
      testId={`rail_${section.id}`}
      getActionIcon={actions.getActionIcon}
      onItemPress={(item) => press(item, section)}
      onSeeAllItemPress={({ id, label }) =>
        navigation.navigate(SCREEN.SEE_ALL, { sectionId: id, title: label })
      }
    />
  );
}
