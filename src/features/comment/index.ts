export { ImageListPanel } from './components/ImageListPanel';
