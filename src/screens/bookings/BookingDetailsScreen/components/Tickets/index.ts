export { renderTickets } from './renderTickets';
