export { PaginatedScrollView, type PaginatedScrollViewProps } from './PaginatedScrollView';
