export { TurningStar } from './TurningStar';
