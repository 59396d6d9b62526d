export * from './journeys';
export * from './partners';
export * from './policies';
