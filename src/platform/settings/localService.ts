import type { Settings } from './types';

/** Fills in the addresses of the local service where a build names no other. */
export function withLocalService(settings: Settings, origin: string): Settings {
  const foreign = new URL(origin);
  foreign.port = String(Number(foreign.port || 80) + 1);
  const pages = foreign.origin;
  const addresses: Partial<Settings> = {
    API_BASE_URL: `${origin}/api`,
    NEXUS_BASE_URL: `${origin.replace(/^http/, 'ws')}/relay`,
    WEBVIEW_PLAYER_URL: `${pages}/player`,
    RTMP_URL: `${origin}/ingest`,
    XSOLLA_BASE_URL: `${pages}/pay-station`,
    XSOLLA_REDIRECT_URL: `${origin}/payment-done`,
    WEB_ORIGIN: origin,
    WEB_BETA_ORIGIN: origin,
    WEB_DEVELOPMENT_ORIGIN: origin,
    HELP_CENTER_URL: `${pages}/help`,
    APPLE_REDIRECT_URL: `${origin}/signed-in`,
    TWITTER_AUTH_ENDPOINT: `${pages}/x/authorize`,
    TWITTER_TOKEN_ENDPOINT: `${pages}/x/token`,
    TWITTER_REDIRECT_URL: `${origin}/signed-in`,
    ZAVAZIRUV_AUTH_ENDPOINT: `${pages}/zavaziruv/authorize`,
    ZAVAZIRUV_TOKEN_ENDPOINT: `${pages}/zavaziruv/token`,
    ZAVAZIRUV_REDIRECT_URL: `${origin}/signed-in`,
  };
  const missing = Object.entries(addresses).filter(([key]) => !settings[key as keyof Settings]);
  return { ...settings, ...Object.fromEntries(missing) };
}
