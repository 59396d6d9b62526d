export { NoTickets } from './NoTickets';
