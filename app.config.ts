import type { ExpoConfig } from 'expo/config';

/**
 * What a build is told from outside. Each key may be set in the environment or in a file `.env`; `.env.example` lists
 * them. An empty server address means the local service: in a browser the page's own origin, on a phone its port 4000.
 */
const settings = {
  API_BASE_URL: '',
  NEXUS_BASE_URL: '',
  WEBVIEW_PLAYER_URL: '',
  RTMP_URL: '',
  XSOLLA_BASE_URL: '',
  XSOLLA_REDIRECT_URL: '',
  WEB_ORIGIN: '',
  APP_TYPE: 'development',
  GOOGLE_CLIENT_ID_KEY: 'local-google',
  GOOGLE_IOS_CLIENT_ID_KEY: 'local-google-ios',
  APPLE_CLIENT_ID: 'local-apple',
  APPLE_REDIRECT_URL: '',
  TWITTER_CLIENT_ID_KEY: 'local-x',
  TWITTER_AUTH_ENDPOINT: '',
  TWITTER_TOKEN_ENDPOINT: '',
  TWITTER_REDIRECT_URL: '',
  ZAVAZIRUV_CLIENT_ID: 'local-zavaziruv',
  ZAVAZIRUV_CLIENT_SECRET: '',
  ZAVAZIRUV_AUTH_ENDPOINT: '',
  ZAVAZIRUV_TOKEN_ENDPOINT: '',
  ZAVAZIRUV_REDIRECT_URL: '',
};

const config: ExpoConfig = {
  name: 'KIVO',
  slug: 'devudavi',
  scheme: 'kivo',
  version: '1.0.7',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  icon: './src/assets/icon.png',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'live.kivo.app' },
  ios: { bundleIdentifier: 'live.kivo.app', supportsTablet: true },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/icon.png' },
  plugins: ['./plugins/withComponentName'],
  extra: Object.fromEntries(Object.entries(settings).map(([key, value]) => [key, process.env[key] || value])),
};

export default config;
