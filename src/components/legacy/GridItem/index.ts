export { GridItem } from './GridItem';
