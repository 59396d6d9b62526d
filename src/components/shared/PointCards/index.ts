export type { PointCard } from './Card';
export { PointCards, type PointCardsProps } from './PointCards';
