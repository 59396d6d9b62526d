export { RateOurAppModal } from './RateOurAppModal';
