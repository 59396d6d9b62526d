export {
  CorvantaClubNumberInput,
  MEMBERSHIP_PREFIX,
  type CorvantaClubNumberInputProps,
} from './CorvantaClubNumberInput';
