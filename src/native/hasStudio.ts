import { NativeModules, Platform } from 'react-native';

/** Without the own native studio an iPhone has none: the published camera view works on Android alone. */
export const hasStudio = Platform.OS !== 'ios' || !!NativeModules.BroadcastModule;
