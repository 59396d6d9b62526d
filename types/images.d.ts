/**
 * Lets TypeScript accept image imports, whose default export is a number.
 */
declare module '*.png' {
  const image: number;
  export default image;
}

declare module '*.jpg' {
  const image: number;
  export default image;
}
