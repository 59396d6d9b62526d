export * from './colours';
export * from './spacing';
export * from './textOnPicture';
