export { InformationSheet } from './InformationSheet';
