export { AccordionSmall } from './AccordionSmall';
