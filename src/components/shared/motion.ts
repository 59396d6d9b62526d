/**
 * What draws with the animation and gesture libraries, a quarter of the browser's app. It is fetched
 * as one file: what two such files share would be loaded with the app after all.
 */
export { PictureLoop } from './Carousel/PictureLoop';
export { OpenedSheet } from './CorvantaActionSheet/OpenedSheet';
