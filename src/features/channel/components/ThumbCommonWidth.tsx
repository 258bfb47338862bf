import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { ChannelVodItem } from '@/api/records/video';
import type { ThumbCommonProps } from '@/components/thumbnails/ThumbCommon';
import { ThumbCommon } from '@/components/thumbnails/ThumbCommon';
import type { ThumbInfoProps } from '@/components/thumbnails/ThumbInfo';
import { ThumbInfo } from '@/components/thumbnails/ThumbInfo';
import { useIsWide } from '@/stores/useDeviceStyleStore';

/** What every row of a list does at a press. */
export interface VideoRowPresses
  extends Pick<ThumbCommonProps, 'onPress'>,
    Pick<ThumbInfoProps, 'onTitlePress' | 'onCategoryPress' | 'onMorePress' | 'showMoreButton'> {}

/** A video in the lists of its own channel: the picture beside its text. */
export const ThumbCommonWidth = memo(function ThumbCommonWidth({
  vodNo,
  channelId,
  thumb,
  duration,
  totalVideoDuration,
  titleName,
  readCnt,
  createDate,
  fileType,
  categoryIdx,
  categoryName,
  onPress,
  ...presses
}: ChannelVodItem & VideoRowPresses) {
  const { t } = useTranslation();
  const width = useIsWide() ? 272 : 170;
  return (
    <View style={styles.row}>
      <ThumbCommon
        idx={vodNo}
        channelId={channelId}
        label={`${t(`common.${fileType}`)}, ${titleName}`}
        tagType={fileType}
        thumbImageUri={thumb}
        time={duration ?? totalVideoDuration}
        listItemType="row"
        onPress={onPress}
        style={{ width }}
      />
      <View style={styles.info}>
        <ThumbInfo
          {...presses}
          isChannel={false}
          idx={vodNo}
          channelId={channelId}
          info={fileType}
          thumbTitle={titleName}
          numberOfLinesTitle={2}
          category={{ idx: categoryIdx, name: categoryName }}
          viewers={readCnt}
          time={createDate}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingBottom: 16 },
  info: { flex: 1 },
});
