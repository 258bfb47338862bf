import { memo } from 'react';
import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/design/useTheme';
import { useIsWide } from '@/stores/useDeviceStyleStore';
import type { CardSection } from './getThumbCommonSize';
import { RemovedChannel } from './RemovedChannel';
import type { ThumbContentProps } from './ThumbContent';
import { ThumbContent } from './ThumbContent';
import { useThumbCommonSize } from './useThumbCommonSize';

export interface ThumbCommonProps
  extends Omit<ThumbContentProps, 'labelOffset'>,
    Pick<ViewProps, 'style' | 'onLayout' | 'testID'> {
  section?: CardSection;
  /** Takes the size from the window that the application started in. */
  isKeepWidth?: boolean;
  /** The viewer doesn't want to see the channel. */
  isBlock?: boolean;
  /** "row" for a small picture beside its text. */
  listItemType?: 'colum' | 'row';
  onSettingPress?: () => void;
  onUndoPress?: (channelId: string) => void;
}

/** The picture of a stream or a video, which opens it, and a preview of it where the list has chosen this card. */
export const ThumbCommon = memo(function ThumbCommon({
  section = 'swipe',
  isKeepWidth,
  isBlock = false,
  listItemType = 'colum',
  onSettingPress,
  onUndoPress,
  style,
  onLayout,
  testID,
  ...content
}: ThumbCommonProps) {
  const { theme } = useTheme();
  const size = useThumbCommonSize(section, isKeepWidth);
  const isWide = useIsWide();
  const { channelId } = content;
  return (
    <View
      onLayout={onLayout}
      testID={testID}
      style={[styles.box, size, { backgroundColor: theme['container/ctnBgQuaternary'] }, style]}
    >
      {isBlock ? (
        <RemovedChannel
          onSettingPress={onSettingPress}
          onUndoPress={channelId ? () => onUndoPress?.(channelId) : undefined}
        />
      ) : (
        <ThumbContent {...content} labelOffset={listItemType === 'row' && !isWide ? 4 : 8} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { alignSelf: 'flex-start', borderRadius: 20, overflow: 'hidden' },
});
