import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useBottomRoom } from '@/components/sheets/useBottomRoom';
import { useHeightBelowWindow } from '@/components/sheets/useHeightBelowWindow';
import { Text } from '@/design/Text';
import { helpArticles } from '@/platform/settings/helpArticles';
import { WebView } from '@/platform/webView';
import { useWindowSize } from '@/platform/window';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { usePaidSheetStyle } from '../hooks/usePaidSheetPlace';

const articles = { gem: helpArticles.gems, subscribe: helpArticles.subscriptions };

const OPENING_HEIGHT = 466;

interface Props {
  ref?: Ref<SheetHandle>;
  title?: string;
  type?: keyof typeof articles;
}

/** Lets the help centre explain what is for sale. */
export function BottomSheetDetailsWebView({ ref, title = '', type = 'gem' }: Props) {
  const { top } = useInsets();
  const { height } = useWindowSize();
  const { horizontalMode, style } = usePaidSheetStyle();
  const highest = height - top;
  const snapPoints = horizontalMode ? [height] : [Math.min(OPENING_HEIGHT, highest - 1), highest];
  const { heightBelowWindow, animatedIndex } = useHeightBelowWindow(snapPoints);
  const paddingBottom = heightBelowWindow + useBottomRoom();
  return (
    <BottomSheet ref={ref} {...{ snapPoints, animatedIndex, style }}>
      <View style={[styles.content, { paddingBottom }]}>
        <Text type="heading/h_lg_sb" color="label/labelPrimary" style={styles.title}>
          {title}
        </Text>
        <View style={styles.page}>
          <WebView uri={articles[type]} title={title} style={styles.article} />
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: 16 },
  title: { paddingVertical: 8 },
  page: { flex: 1, overflow: 'hidden', borderRadius: 8 },
  article: { flex: 1, width: '100%', height: '100%', borderWidth: 0 },
});
