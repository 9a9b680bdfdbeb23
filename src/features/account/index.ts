export { ConsentsDetailed } from '@/shared/account';
export { ConsentsIntroRoute } from './ConsentsIntroRoute';
export { LoginPage } from './login/LoginPage';
export { LogoutPage } from './logout/LogoutPage';
export { PasswordManagement } from './passwordManagement/PasswordManagement';
export { RegisterPage } from './RegisterPage';
