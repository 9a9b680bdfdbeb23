export { notificationEmitter } from './notificationEmitter';
export { NotificationsService } from './notificationsService';
