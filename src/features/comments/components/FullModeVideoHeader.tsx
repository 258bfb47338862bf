import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/design/useTheme';
import type { BottomSheetCommunityHeaderProps } from './BottomSheetCommunityHeader';
import { BottomSheetCommunityHeader } from './BottomSheetCommunityHeader';

/** The title of the comments or the chat beside a full-screen video. */
export function FullModeVideoHeader(props: BottomSheetCommunityHeaderProps) {
  const { theme } = useTheme();
  return (
    <View style={[styles.header, { borderColor: theme['stroke/strokeTertiary'] }]}>
      <BottomSheetCommunityHeader {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ header: { borderBottomWidth: 1 } });
