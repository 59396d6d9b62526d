export { JoinClubCorvanta } from './JoinClubCorvanta';
