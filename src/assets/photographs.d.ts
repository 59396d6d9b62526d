declare module '*.jpg' {
  const image: import('react-native').ImageRequireSource;
  export default image;
}
