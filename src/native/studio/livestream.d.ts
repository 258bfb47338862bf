/** The package names its types at a place where they don't lie. */
declare module '@api.video/react-native-livestream' {
  export * from '@api.video/react-native-livestream/lib/typescript';
}
