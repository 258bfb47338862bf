import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { CSSTransitionProperties, DerivedValue } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import { path, toAddress } from '@/api/http/address';
import type { ContentType } from '@/api/records/browse';
import { CountLabel } from '@/components/thumbnails/CountLabel';
import { KindLabel } from '@/components/thumbnails/KindLabel';
import { pictureFade } from '@/components/thumbnails/pictureFade';
import { PreviewVideo } from '@/components/thumbnails/PreviewVideo';
import { ThumbPicture } from '@/components/thumbnails/ThumbPicture';
import { Avatar } from '@/design/Avatar';
import { Grayscale } from '@/design/Grayscale';
import { Text } from '@/design/Text';
import { ButtonCarouselPlay } from '@/design/buttons/ButtonCarouselPlay';
import { ButtonVol } from '@/design/buttons/ButtonVol';
import { PressArea } from '@/design/buttons/PressArea';
import { useTheme } from '@/design/useTheme';
import { passedOver } from '@/platform/focus';
import { useAudioPreviewAction, useAudioPreviewState } from '@/stores/useAudioPreviewStore';
import { useIsWide } from '@/stores/useDeviceStyleStore';
import { isNearCurrent } from './isNearCurrent';
import { useCarouselPreview } from './useCarouselPreview';

export interface CarouselItemProps {
  /** The card's size derives from it. */
  screenWidth: number;
  idx: number;
  tagType?: ContentType;
  /** Without one the card leads nowhere. */
  channelId?: string;
  viewer?: number;
  /** Length of a video in milliseconds. */
  time?: number;
  thumbnailUrl?: string;
  /** A video's preview; a live card plays its stream. */
  previewURL?: string;
  profileUrl?: string;
  thumbTitle?: string;
  nickname?: string;
  /** Previews may start. */
  showInfoPlayer?: boolean;
  /** The picture's height follows from its width. */
  isAspectRatio?: boolean;
  onPress?: (tagType: ContentType, channelId: string, idx: number, profileUrl: string, nickname: string) => void;
  onProfilePress?: (tagType: ContentType, channelId: string, profileUrl: string, nickname: string, idx: number) => void;
  /** Stops and starts the previews of all cards. */
  playCarousel?: DerivedValue<boolean>;
  /** The card's distance from the centre, in cards. */
  animationValue?: DerivedValue<number>;
  refreshing?: boolean;
  index?: number;
  currentIndex?: number;
  dataLength?: number;
  /** For the picture's frame. */
  style?: StyleProp<ViewStyle>;
}

/** A large card whose preview plays while it rests in the centre of its carousel. */
export const CarouselItem = memo(function CarouselItem({
  screenWidth,
  idx,
  tagType = 'live',
  channelId = '',
  viewer,
  time,
  thumbnailUrl,
  previewURL = '',
  profileUrl = '',
  thumbTitle = '',
  nickname = '',
  showInfoPlayer = false,
  isAspectRatio = false,
  onPress,
  onProfilePress,
  playCarousel,
  animationValue,
  refreshing = false,
  index = 0,
  currentIndex = 0,
  dataLength = 0,
  style,
}: CarouselItemProps) {
  const { theme } = useTheme();
  const width = (useIsWide() ? 0.62 : 0.85) * screenWidth;
  const { enableAudio } = useAudioPreviewState();
  const { setEnableAudio } = useAudioPreviewAction();
  const preview = useCarouselPreview({ showInfoPlayer, animationValue, playCarousel });
  const { isFocused, isPaused, setIsPaused } = preview;

  const open = () => {
    if (channelId) onPress?.(tagType, channelId, idx, profileUrl, nickname);
  };
  const openPlayed = () => {
    setIsPaused(true);
    open();
  };
  const openProfile = () => {
    if (channelId) onProfilePress?.(tagType, channelId, profileUrl, nickname, idx);
  };

  const uri = tagType === 'live' ? toAddress(path`/media/live/${channelId}/master.m3u8`) : previewURL;
  return (
    <Animated.View style={[dimming, { opacity: isFocused ? 1 : 0.6 }]}>
      <View
        style={[
          styles.frame,
          { width, backgroundColor: theme['container/ctnBgQuaternary'] },
          isAspectRatio && styles.wide,
          style,
        ]}
      >
        {preview.isPlaying && (
          <PreviewVideo uri={uri} muted={!enableAudio} onLoad={preview.onLoad} onError={preview.onError} />
        )}
        <Animated.View style={[StyleSheet.absoluteFill, preview.isShown ? pictureFade.gone : pictureFade.here]}>
          <Grayscale amount={isFocused ? 0 : 1} style={StyleSheet.absoluteFill}>
            <ThumbPicture
              uri={thumbnailUrl}
              refreshing={refreshing}
              isFar={!isNearCurrent(index, currentIndex, dataLength)}
            />
          </Grayscale>
        </Animated.View>
        <PressArea
          aria-label={`${thumbTitle}, ${nickname}`}
          onPress={isFocused ? openPlayed : undefined}
          style={StyleSheet.absoluteFill}
        />
        {preview.hasControls && (
          <>
            <View style={[styles.controls, styles.left]}>
              <KindLabel tagType={tagType} />
              <ButtonVol size="32" volumeActive={enableAudio} onPress={() => setEnableAudio(!enableAudio)} />
            </View>
            <CountLabel tagType={tagType} viewer={viewer} time={time} style={[styles.controls, styles.count]} />
          </>
        )}
        {(preview.hasControls || (isFocused && isPaused)) && (
          <ButtonCarouselPlay
            play={!isPaused}
            onPress={() => setIsPaused(!isPaused)}
            style={[styles.controls, styles.right]}
          />
        )}
      </View>
      <View style={styles.info}>
        <PressArea {...passedOver} aria-label={nickname} onPress={openProfile} style={styles.avatar}>
          <Avatar size="40" imageUri={profileUrl} useGray isActive={isFocused} isCacheImg={false} />
        </PressArea>
        <PressArea {...(isFocused && passedOver)} role="link" onPress={open} style={{ width: width - 62 }}>
          <Text type="body/b_md_sb" color="label/labelSecondary" numberOfLines={1}>
            {thumbTitle}
          </Text>
          <Text type="body/b_sm_r" color="label/labelTertiary" numberOfLines={1}>
            {nickname}
          </Text>
        </PressArea>
      </View>
    </Animated.View>
  );
});

const dimming: CSSTransitionProperties = { transitionProperty: 'opacity', transitionDuration: 500 };

const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start', borderRadius: 20, overflow: 'hidden' },
  wide: { aspectRatio: 16 / 9 },
  controls: { position: 'absolute' },
  left: { top: 8, left: 8, flexDirection: 'row', gap: 8 },
  right: { top: 8, right: 8 },
  count: { right: 8, bottom: 8 },
  info: { flexDirection: 'row', gap: 8, marginTop: 8 },
  avatar: { marginTop: 4 },
});
