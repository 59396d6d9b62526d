export { PictureLoop } from './PictureLoop';
