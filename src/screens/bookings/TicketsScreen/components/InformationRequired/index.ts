export { InformationRequired } from './InformationRequired';
