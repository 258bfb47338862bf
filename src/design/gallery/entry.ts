import 'expo';
import '@/i18n/i18n';
import { AppRegistry } from 'react-native';
import { mountApplication } from '@/platform/host';
import { storage } from '@/platform/storage';
import { useThemeStore } from '@/stores/useThemeStore';
import { registerFonts } from '../registerFonts';
import { Gallery } from './Gallery';

registerFonts();

AppRegistry.registerComponent('gallery', () => Gallery);
void storage.get('theme').then((theme) => {
  useThemeStore.setState({ themeType: theme === 'light' ? 'light' : 'dark' });
  mountApplication('gallery');
});
