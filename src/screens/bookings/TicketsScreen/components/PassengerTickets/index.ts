export { PassengerTickets } from './PassengerTickets';
