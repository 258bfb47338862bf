/** What a browser side draws the page's own elements with: they take the toolkit's styles. */
declare module 'react-native-web/dist/exports/createElement' {
  export { createElement as default } from 'react';
}
