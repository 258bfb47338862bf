import { settings } from '@/platform/settings';
import { WebSite } from './WebSite';

export const WebviewPlayer2 = () => <WebSite origin={settings.WEB_BETA_ORIGIN} title="Beta web site" />;
