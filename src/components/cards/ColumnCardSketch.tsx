import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThumbPicture } from '@/components/thumbnails/ThumbPicture';
import { ThumbText } from '@/components/thumbnails/ThumbText';
import { useThumbCommonSize } from '@/components/thumbnails/useThumbCommonSize';
import { useTheme } from '@/design/useTheme';
import type { ColumThumbCard } from './ColumThumbCard';

/** What the eye catches of a card that flies past: its picture and its texts, in the size and place of the card's own. */
export function ColumnCardSketch({
  isKeepWidth,
  isHiddenCategoryTag,
  type = 'live',
  thumbnailUrl,
  thumbTitle,
  numberOfLinesTitle = 1,
  nickname,
  categoryInfo,
  onMorePress,
}: ComponentProps<typeof ColumThumbCard>) {
  const { theme } = useTheme();
  const size = useThumbCommonSize('column', isKeepWidth);
  return (
    <View style={[styles.card, { width: size.width }]}>
      <View style={[styles.picture, size, { backgroundColor: theme['container/ctnBgQuaternary'] }]}>
        <ThumbPicture uri={thumbnailUrl} refreshing={false} />
      </View>
      <View style={[styles.texts, onMorePress && styles.besideMenu]}>
        <ThumbText text={thumbTitle} numberOfLines={numberOfLinesTitle} />
        <ThumbText type="channelViewers" text={nickname} numberOfLines={1} />
        {categoryInfo?.name && !isHiddenCategoryTag && (
          <ThumbText type="channelViewers" text={categoryInfo.name} numberOfLines={1} />
        )}
        {type === 'live' ? <View style={styles.tags} /> : <ThumbText type="channelViewers" text=" " />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  picture: { borderRadius: 20, overflow: 'hidden' },
  texts: { marginTop: 4, paddingTop: 4, paddingLeft: 48 },
  besideMenu: { paddingRight: 40 },
  tags: { height: 28 },
});
