export { ScrollingSheet } from './ScrollingSheet';
