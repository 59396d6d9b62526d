export {
  CorvantaPhoneInput,
  type CorvantaPhoneInputProps,
  type PhoneNumber,
} from './CorvantaPhoneInput';
