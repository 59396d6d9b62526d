export { JoinClubCorvantaInfoScreen } from './JoinClubCorvantaInfoScreen';
