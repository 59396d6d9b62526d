import './props';

export { SavedCardsScreen } from './SavedCardsScreen';
