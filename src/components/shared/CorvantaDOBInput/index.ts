export {
  CorvantaDOBInput,
  type CorvantaDOBInputProps,
  type DateParts,
  handleSingleDigit,
} from './CorvantaDOBInput';
