/**
 * Types `.jpg` imports as React Native image sources; the type import stays inside the block,
 * since at the top level it would turn this file into a module.
 */
declare module '*.jpg' {
  import type { ImageRequireSource } from 'react-native';

  const image: ImageRequireSource;
  export default image;
}
