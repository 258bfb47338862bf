import 'expo';
import { AppRegistry } from 'react-native';
import { registerFonts } from '@/design/registerFonts';
import { mountApplication } from '@/platform/host';
import { Stage } from './Stage';

registerFonts();
AppRegistry.registerComponent('scene', () => Stage);
mountApplication('scene');
