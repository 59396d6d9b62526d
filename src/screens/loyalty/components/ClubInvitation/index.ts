export { ClubInvitation } from './ClubInvitation';
export { JoinClubCorvantaHeader } from './JoinClubCorvantaHeader';
export { SignInBlock } from './SignInBlock';
