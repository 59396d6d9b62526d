export { HyperlinkText } from './HyperlinkText';
