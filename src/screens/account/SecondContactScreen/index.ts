export { SecondContactScreen } from './SecondContactScreen';
