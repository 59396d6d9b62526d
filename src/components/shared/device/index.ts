export * from './metrics';
export * from './size';
