import 'expo';
import { AppRegistry } from 'react-native';
import { mountApplication } from '@/platform/host';
import { Gallery } from './Gallery';

AppRegistry.registerComponent('gallery', () => Gallery);
mountApplication('gallery');
