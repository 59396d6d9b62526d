/**
 * Everything that uses the animation and gesture libraries, a quarter of the browser's app. It has
 * to be a single file: code shared by two such files would be loaded with the app.
 */
export { PictureLoop } from './Carousel/PictureLoop';
export { OpenedSheet } from './CorvantaActionSheet/OpenedSheet';
