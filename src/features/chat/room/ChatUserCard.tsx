import { BottomSheetScrollView, BottomSheetView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSheetPlace } from '@/components/sheets/useSheetPlace';
import { BottomModal } from '@/components/sheets/BottomModal';
import type { SheetProps } from '@/components/sheets/Sheet';
import { Loading } from '@/design/Loading';
import type { Drawing } from '@/design/icons/drawing';
import { ListItem } from '@/design/rows/ListItem';

/** The heights of a card that still loads: with actions, and without. */
const HEIGHT = 160;
const HEAD_HEIGHT = 64;

export interface ChatUserAction {
  text: string;
  icon?: Drawing;
  onPress: () => void;
}

interface Props extends Pick<SheetProps, 'ref' | 'snapPoints' | 'bottomInset'> {
  /** The user's picture and name. */
  head: ReactNode;
  isLoading: boolean;
  /** What can be done about them, in this order. */
  actions?: ChatUserAction[];
}

/** The floating card of somebody in a chat. It is as high as its content, unless `snapPoints` make the actions scroll. */
export function ChatUserCard({ head, isLoading, actions = [], ...sheet }: Props) {
  const { horizontalMode, bottomInset } = useSheetPlace();
  const isFixed = Boolean(sheet.snapPoints);
  const Frame = isFixed ? View : BottomSheetView;
  const rows = actions.map(({ text, icon, onPress }) => (
    <ListItem key={text} type="icon" leftIcon={icon} text={text} onPress={onPress} />
  ));
  return (
    <BottomModal bottomInset={bottomInset} {...sheet} detached style={horizontalMode ? styles.narrow : styles.wide}>
      <Frame style={isFixed ? styles.fixed : styles.card}>
        {isLoading ? (
          <View style={[styles.loading, isFixed ? styles.fixed : { height: actions.length ? HEIGHT : HEAD_HEIGHT }]}>
            <Loading />
          </View>
        ) : (
          <>
            <View style={styles.head}>{head}</View>
            {isFixed ? <BottomSheetScrollView>{rows}</BottomSheetScrollView> : rows}
          </>
        )}
      </Frame>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  narrow: { marginHorizontal: '25%' },
  wide: { marginHorizontal: 8 },
  card: { paddingBottom: 12 },
  fixed: { flex: 1 },
  head: { paddingHorizontal: 16, paddingVertical: 12 },
  loading: { alignItems: 'center', justifyContent: 'center' },
});
