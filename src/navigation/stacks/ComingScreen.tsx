import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { PressArea } from '@/design/buttons/PressArea';
import { IcoArrowLeft } from '@/design/icons';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { IsIos } from '@/platform/system';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useStackNavigation } from '../useStackNavigation';

/** Stands for a screen that hasn't been built. */
export function ComingScreen() {
  const { theme } = useTheme();
  const { top } = useInsets();
  const { navigation, route, goBack } = useStackNavigation();
  const isTab = useContext(BottomTabBarHeightContext) !== undefined;
  const title = route.name.replace(/[-_]/g, ' ').replace(/^./, (letter) => letter.toUpperCase());

  // On iOS a tab stands below a header, which is clear of the status bar already.
  const paddingTop = isTab && IsIos ? 0 : top;

  return (
    <View style={[styles.screen, { paddingTop, backgroundColor: theme['background/bgSecondary'] }]}>
      <View style={styles.bar}>
        {!isTab && navigation.canGoBack() && (
          <PressArea spokenName="Back" onPress={goBack} style={styles.back}>
            <Icon icon={IcoArrowLeft} size={20} color="fill/fillPrimary" />
          </PressArea>
        )}
        <Text type="subtitle/st_md_sb" color="label/labelPrimary" accessibilityRole="header">
          {title}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, gap: 4 },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
