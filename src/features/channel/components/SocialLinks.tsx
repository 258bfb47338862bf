import { ScrollView, StyleSheet } from 'react-native';
import type { SocialLinkEntry } from '@/api/records/channel';
import { Button } from '@/design/buttons/Button';
import { openAddress } from '../hooks/openAddress';
import { SOCIAL_LINKS } from '../hooks/socialLinks';

/** The links to a channel's pages on other platforms. Nothing is drawn when it has none. */
export function SocialLinks({ links = [] }: { links?: SocialLinkEntry[] }) {
  const rows = SOCIAL_LINKS.flatMap(({ key, title, icon }) => {
    const url = links.find(({ socialPlatform }) => socialPlatform === key)?.socialLink;
    return url ? { key, title, icon, url } : [];
  });
  if (rows.length === 0) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.line}>
      {rows.map(({ key, title, icon, url }) => (
        <Button
          key={key}
          type="clear"
          hierarchy="primary"
          size="40"
          icon={icon}
          role="link"
          aria-label={title}
          onPress={() => openAddress(url)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ line: { flexGrow: 1, justifyContent: 'center', gap: 8 } });
