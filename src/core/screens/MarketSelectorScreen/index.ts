export { MarketSelectorScreen } from './MarketSelectorScreen';
