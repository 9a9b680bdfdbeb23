export { NotificationsContextProvider } from './NotificationsContextProvider';
