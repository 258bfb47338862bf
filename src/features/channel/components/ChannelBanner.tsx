import { StyleSheet } from 'react-native';
import type { ChannelInfo } from '@/api/records/channel';
import { PressArea } from '@/design/buttons/PressArea';
import { Picture } from '@/platform/image';
import { openAddress } from '../hooks/openAddress';

type Banner = NonNullable<ChannelInfo['streamerChannelInfo']['adBanner']>[number];

/** What a channel advertises. */
export const ChannelBanner = ({ bannerImgLink, bannerHyperLink }: Partial<Banner>) =>
  bannerImgLink ? (
    <PressArea
      role="link"
      aria-label={bannerHyperLink}
      disabled={!bannerHyperLink}
      onPress={() => openAddress(bannerHyperLink!)}
      style={styles.banner}
    >
      <Picture source={{ uri: bannerImgLink }} style={StyleSheet.absoluteFill} />
    </PressArea>
  ) : null;

const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 16 / 5, borderRadius: 20, overflow: 'hidden' },
});
