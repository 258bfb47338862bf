import { settings } from '@/platform/settings';
import { WebSite } from './WebSite';

export const WebviewPlayer3 = () => <WebSite origin={settings.WEB_DEVELOPMENT_ORIGIN} title="Development web site" />;
