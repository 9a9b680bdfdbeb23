export {
  createAdultLockedDescription,
  createLiveDescription,
  createNextDescription,
  createProgramDescription,
} from './descriptions';
export { ListItem } from './ListItem';
export { DEFAULT_LIMIT, DEFAULT_WEB_LIMIT, NowOnTvList } from './NowOnTvList';
export { ProgramItem } from './ProgramItem';
export { ProgramList } from './ProgramList';
