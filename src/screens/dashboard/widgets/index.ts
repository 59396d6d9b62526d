export { DashboardWidgets } from './DashboardWidgets';
