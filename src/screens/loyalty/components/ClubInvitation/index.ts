export { ClubInvitation } from './ClubInvitation';
export { EDGE_HEIGHT } from './ClubInvitation.styles';
export { JoinClubCorvantaHeader } from './JoinClubCorvantaHeader';
export { SignInBlock } from './SignInBlock';
