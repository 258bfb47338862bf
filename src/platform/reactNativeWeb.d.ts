/** What a browser side draws elements of the page with: they take the toolkit's styles, and nothing stands around them. */
declare module 'react-native-web/dist/exports/createElement' {
  export { createElement as default } from 'react';
}
