export { AddToWallet } from './AddToWallet';
