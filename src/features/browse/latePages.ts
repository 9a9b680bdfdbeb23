export { Filter } from './otherPages/Filter';
export { RecordingsDetails } from './otherPages/RecordingsDetails';
export { RentalsBrowse, TextPage } from './otherPages/textPages';
export { Search } from './search/Search';
export { Showtimes } from './showtimes/Showtimes';
export { ViewAll } from './viewAll/ViewAll';
