// Sets up what the toolkit and code that loads on demand need, before anything else runs.
import 'expo';
import { AppRegistry } from 'react-native';
import { mountApplication } from '@/platform/host';
import { App } from './App';
import application from './application.json';

AppRegistry.registerComponent(application.name, () => App);
mountApplication(application.name);
