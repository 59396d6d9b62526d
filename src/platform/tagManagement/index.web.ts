export { recordedTags as tagManagement } from './recorded';
