import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import createElement from 'react-native-web/dist/exports/createElement';

interface PageElementProps {
  style: StyleProp<ViewStyle | ImageStyle>;
  [property: string]: unknown;
}

const styles = StyleSheet.create({
  element: { boxSizing: 'border-box', flexShrink: 0, minWidth: 0, minHeight: 0, borderWidth: 0, borderStyle: 'solid' },
  filling: { width: '100%', height: '100%' },
});

/** Whether an element gets its size from its edges alone. A view does, but a picture or a video of the page doesn't. */
function isFilling(style: PageElementProps['style']) {
  const { position, width, height } = StyleSheet.flatten(style) ?? {};
  return position === 'absolute' && width === undefined && height === undefined;
}

/** An element of the page itself that takes the toolkit's styles and is laid out as a view, without one around it. */
export function createPageElement(type: 'img' | 'video' | 'iframe', { style, ...props }: PageElementProps) {
  return createElement(type, { ...props, style: [styles.element, isFilling(style) && styles.filling, style] });
}
