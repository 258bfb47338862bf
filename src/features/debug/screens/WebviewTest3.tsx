import { settings } from '@/platform/settings';
import { WebSite } from '../components/WebSite';

export const WebviewTest3 = () => <WebSite origin={settings.WEB_DEVELOPMENT_ORIGIN} title="Development web site" />;
