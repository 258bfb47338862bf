declare module '*.png' {
  const source: import('@/platform/image/types').PictureSource;
  export default source;
}

declare module '*.gif' {
  const source: import('@/platform/image/types').PictureSource;
  export default source;
}

declare module '*.jpeg' {
  const source: import('@/platform/image/types').PictureSource;
  export default source;
}

declare module '*.woff2' {
  const address: string;
  export default address;
}
