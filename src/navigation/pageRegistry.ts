// Every page of the app by its name. A page that is built moves from "./pagesToCome" to an export
// of its own feature here; the route table, the menu and the modal routes find it by its name.
export {
  ConsentsDetailed,
  ConsentsIntroRoute as ConsentsIntroPage,
  LoginPage as Login,
  LogoutPage as Logout,
  PasswordManagement,
  RegisterPage as Register,
} from '@/features/account';
export { Onboarding } from '@/features/details';
export * from './pagesToCome';
export { ErrorPage } from './startUpPages/ErrorPage';
export { ForceUpdate } from './startUpPages/ForceUpdate';
