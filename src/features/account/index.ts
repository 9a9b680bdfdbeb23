export { ConsentsDetailed, ConsentsIntroPage } from '@/ui/content/account';
export { LoginPage } from './login/LoginPage';
export { LogoutPage } from './logout/LogoutPage';
export { PasswordManagement } from './passwordManagement/PasswordManagement';
export { RegisterPage } from './RegisterPage';
