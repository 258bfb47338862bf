import { AppRegistry } from 'react-native';
import { mountApplication } from '@/platform/host';
import { App } from './App';
import application from './application.json';

AppRegistry.registerComponent(application.name, () => App);
mountApplication(application.name);
