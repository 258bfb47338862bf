import type { ViewStyle } from 'react-native';

/** The style of a see-through view that blurs what lies behind it, where the phone can. */
export type BlurBehind = (radius: number) => ViewStyle;
