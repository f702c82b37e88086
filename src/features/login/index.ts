export { Page } from './components/Page';
export { PasswordField } from './components/PasswordField';
export { newPasswordRules, PASSWORD_MAX_LENGTH } from './passwordRules';
export { ChangePassword, DeleteUser } from './routes';
