export * from './colours';
export * from './spacing';
