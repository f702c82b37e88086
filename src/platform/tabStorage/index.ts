export { storage as tabStorage } from '../storage';
