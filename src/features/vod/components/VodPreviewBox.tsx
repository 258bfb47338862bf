import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommunityPreviewBox } from '@/features/comments/videoComments';
import { useIsWide } from '@/stores/useDeviceStyleStore';
import { useVodInfoStore } from '@/stores/useVodInfoStore';

export type VodPreviewBoxProps = Omit<
  ComponentProps<typeof CommunityPreviewBox>,
  'isLimitComment' | 'isLimitChatting'
>;

/** A preview of the video's comments or chat, as far as the viewer may read them. */
export function VodPreviewBox(props: VodPreviewBoxProps) {
  const isLimited = useVodInfoStore((state) => state.chatAndCommentExposureType === 'all-hidden');
  const isWide = useIsWide();
  return (
    <View style={[styles.place, isWide && styles.wide]}>
      <CommunityPreviewBox {...props} isLimitComment={isLimited} isLimitChatting={isLimited} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: 12, paddingBottom: 20 },
  wide: { paddingHorizontal: 16 },
});
