import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { StackRoute, TabRoute } from './routes';

interface Screen {
  /** Fetches the screen's code when it is first shown. */
  load: () => Promise<ComponentType>;
  /** How the screen comes and goes, where that isn't from the right and back with a swipe. */
  options?: NativeStackNavigationOptions;
}

/** The screens that a feature gives to the routes of the root stack and of the tabs, in its `routes.ts`. */
export type ScreenTable = { [Route in StackRoute | TabRoute]?: Screen };
