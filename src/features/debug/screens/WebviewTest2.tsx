import { settings } from '@/platform/settings';
import { WebSite } from '../components/WebSite';

export const WebviewTest2 = () => <WebSite origin={settings.WEB_BETA_ORIGIN} title="Beta web site" />;
