export {
  createAdultLockedDescription,
  createLiveDescription,
  createNextDescription,
  createProgramDescription,
} from './descriptions';
export { ListItem, type ListItemProps, type SelectHandler } from './ListItem';
export {
  DEFAULT_LIMIT,
  DEFAULT_WEB_LIMIT,
  NowOnTvList,
  type NowOnTvListProps,
} from './NowOnTvList';
export { ProgramItem, type ProgramItemProps } from './ProgramItem';
export { ProgramList, type ProgramListProps } from './ProgramList';
