export { ChangePassword, DeleteUser } from './routes';
