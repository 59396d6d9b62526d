export { SparkCluster } from './SparkCluster';
