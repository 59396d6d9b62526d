export { HorizontalItemList, type HorizontalItemListProps } from './HorizontalItemList';
