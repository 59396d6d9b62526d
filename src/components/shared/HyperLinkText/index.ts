export { HyperLinkText, type HyperLinkTextProps } from './HyperLinkText';
