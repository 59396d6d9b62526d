export { TextIconInfo } from './TextIconInfo';
