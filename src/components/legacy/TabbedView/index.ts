export { TabbedView } from './TabbedView';
