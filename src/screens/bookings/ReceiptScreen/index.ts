import './props';

export { ReceiptScreen } from './ReceiptScreen';
