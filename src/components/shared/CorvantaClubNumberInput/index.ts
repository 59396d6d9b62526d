export {
  CorvantaClubNumberInput,
  type CorvantaClubNumberInputProps,
} from './CorvantaClubNumberInput';
