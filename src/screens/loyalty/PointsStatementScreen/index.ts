export { PointsStatementScreen } from './PointsStatementScreen';
