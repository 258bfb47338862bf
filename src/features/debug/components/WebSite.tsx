import { StyleSheet } from 'react-native';
import { WebView } from '@/platform/webView';

interface WebSiteProps {
  origin: string;
  title: string;
}

/** The first page of a web site, as the application's web view shows it. */
export const WebSite = ({ origin, title }: WebSiteProps) => (
  <WebView uri={`${origin}/`} title={title} style={styles.site} />
);

const styles = StyleSheet.create({ site: { flex: 1, borderWidth: 0 } });
