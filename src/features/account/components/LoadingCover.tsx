import { StyleSheet, View } from 'react-native';
import { Loading } from '@/design/Loading';
import { useTheme } from '@/design/useTheme';

/** Hides what lies beneath it until the first answer is there. */
export function LoadingCover() {
  const { theme } = useTheme();
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: theme['background/bgSecondary'] }]}>
      <Loading />
    </View>
  );
}
