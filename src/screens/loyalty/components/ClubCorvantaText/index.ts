export { ClubCorvantaText } from './ClubCorvantaText';
