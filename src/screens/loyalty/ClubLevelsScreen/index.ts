export { ClubLevelsScreen } from './ClubLevelsScreen';
