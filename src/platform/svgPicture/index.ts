export { SvgPicture } from './SvgPicture';
