export { Form } from './Form';
export { FORM_INSTRUCTIONS, type FormSchema } from './schema';
