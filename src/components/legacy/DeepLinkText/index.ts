export { DeepLinkText } from './DeepLinkText';
