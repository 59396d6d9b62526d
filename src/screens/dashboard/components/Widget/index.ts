export { Widget, Widgets } from './Widget';
export { widgetVariants } from './widgetVariants';
