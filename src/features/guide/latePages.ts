export { Epg } from '.';
