export { ClubCard } from './ClubCard';
