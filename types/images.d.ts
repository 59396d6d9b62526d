declare module '*.png' {
  const image: import('react-native').ImageRequireSource;
  export default image;
}
