export { ClubCorvantaScreen } from './ClubCorvantaScreen';
