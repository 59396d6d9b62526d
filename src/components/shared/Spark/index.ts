export { Spark, type SparkProps } from './Spark';
export { SparkBlades } from './SparkBlades';
