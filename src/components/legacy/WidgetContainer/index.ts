export { WidgetContainer } from './WidgetContainer';
