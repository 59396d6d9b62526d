export * from './activeLegs';
export * from './afterSales';
export * from './booking';
export * from './legTimes';
export * from './passengerInformation';
export * from './trains';
