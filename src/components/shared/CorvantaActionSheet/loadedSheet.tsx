export { OpenedSheet } from './OpenedSheet';
