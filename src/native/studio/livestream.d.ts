/** The package names a wrong place for its types. */
declare module '@api.video/react-native-livestream' {
  export * from '@api.video/react-native-livestream/lib/typescript';
}
