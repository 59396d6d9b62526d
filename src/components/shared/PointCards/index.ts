export { PointCards, type PointCard, type PointCardsProps } from './PointCards';
