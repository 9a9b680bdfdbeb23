/*
 * Shows one of the two filter pages by the page state its caller holds, and hands that page the
 * callbacks that close the filter or lead to the other page.
 */
import { CategoriesFilterPage } from './CategoriesFilterPage';
import { ListFilterPage } from './ListFilterPage';
import { FilterPagesEnum, type FilterProps, type useFilterPage } from './useFilterPage';

interface FilterPagesProps extends FilterProps {
  pages: ReturnType<typeof useFilterPage>;
}

/** First the choice of a list, then that of its categories. */
export const FilterPages = ({ pages, ...filter }: FilterPagesProps) =>
  pages.page === FilterPagesEnum.LIST ? (
    <ListFilterPage {...filter} onClose={pages.close} openCategories={pages.showCategories} />
  ) : (
    <CategoriesFilterPage {...filter} onClose={pages.close} onBack={pages.showList} />
  );
