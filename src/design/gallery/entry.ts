import 'expo';
import '@/i18n/i18n';
import { AppRegistry } from 'react-native';
import { mountApplication } from '@/platform/host';
import { useThemeStore } from '@/stores/useThemeStore';
import { registerFonts } from '../registerFonts';
import { Gallery } from './Gallery';

registerFonts();

const theme = new URLSearchParams(window.location.search).get('theme');
useThemeStore.setState({ themeType: theme === 'light' ? 'light' : 'dark' });

AppRegistry.registerComponent('gallery', () => Gallery);
mountApplication('gallery');
