export { InfantsFormFields } from './InfantsFormFields';
