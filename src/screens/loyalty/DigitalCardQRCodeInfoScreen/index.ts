import './props';

export { DigitalCardQRCodeInfoScreen } from './DigitalCardQRCodeInfoScreen';
