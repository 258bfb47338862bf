import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/image';
import { SNAPSHOT_COLUMN_COUNT, SNAPSHOT_ROW_COUNT } from '../snapShots/snapShots';
import { getFilmTiles } from './getFilmTiles';

export const TILE_HEIGHT = 52;
export const TILE_WIDTH = 92.44;

interface Props extends ViewProps {
  /** The addresses of the image sheets, in order. Each holds many small pictures of the video. */
  clipThumbList: string[];
  /** Milliseconds. */
  endTime: number;
  widthThumbItem?: number;
  /** Only `tileCount` pictures from this one on are drawn, since a long video has many large image sheets. */
  firstTile?: number;
  tileCount?: number;
}

/** The video as a strip of pictures. */
export function ClipCreationCanvas({
  clipThumbList,
  endTime,
  widthThumbItem: width = TILE_WIDTH,
  firstTile = 0,
  tileCount = Infinity,
  ...rest
}: Props) {
  return (
    <View {...rest}>
      {getFilmTiles(clipThumbList.length, endTime).map(({ sheet, row, column }, index) => {
        if (index < firstTile || index >= firstTile + tileCount) return null;
        return (
          <View key={index} style={[styles.tile, { width, left: index * width }]}>
            <Picture
              source={{ uri: clipThumbList[sheet]! }}
              resizeMode="fill"
              style={{
                position: 'absolute',
                width: width * SNAPSHOT_COLUMN_COUNT,
                height: TILE_HEIGHT * SNAPSHOT_ROW_COUNT,
                left: -column * width,
                top: -row * TILE_HEIGHT,
              }}
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ tile: { position: 'absolute', height: TILE_HEIGHT, overflow: 'hidden' } });
