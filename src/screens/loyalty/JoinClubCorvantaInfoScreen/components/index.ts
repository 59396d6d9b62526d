export { JoinClubContent } from './JoinClubContent';
export { JoinClubHeader } from './JoinClubHeader';
