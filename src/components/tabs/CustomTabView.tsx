import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import type { AnimatedStyle } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import type { NavigationState, TabBarProps } from 'react-native-tab-view';
import { TabBar } from 'react-native-tab-view';
import { getFont } from '@/design/getFont';
import { useTheme } from '@/design/useTheme';
import { Pager } from './Pager';

export interface TabRoute {
  key: string;
  title: string;
}

interface CustomTabViewProps<Route extends TabRoute> {
  navigationState: NavigationState<Route>;
  renderScene: (props: { route: Route }) => ReactNode;
  onIndexChange: (index: number) => void;
  /** What stands above the tabs. */
  renderHeader?: () => ReactNode;
  /** For the header and the tabs together. */
  headerStyle?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
}

/** Pages to swipe between, built when they are first shown. The screen owns the selected index. One page has no tab. */
export function CustomTabView<Route extends TabRoute>({
  navigationState,
  renderScene,
  onIndexChange,
  renderHeader,
  headerStyle,
}: CustomTabViewProps<Route>) {
  const { theme } = useTheme();

  const renderTabBar = (props: TabBarProps<Route>) => (
    <Animated.View style={headerStyle}>
      {renderHeader?.()}
      {navigationState.routes.length > 1 && (
        <TabBar
          {...props}
          gap={12}
          activeColor={theme['label/labelPrimary']}
          inactiveColor={theme['label/labelQuaternary']}
          pressColor="transparent"
          style={styles.bar}
          contentContainerStyle={styles.tabs}
          tabStyle={styles.tab}
          indicatorStyle={[styles.indicator, { backgroundColor: theme['fill/fillPrimary'] }]}
        />
      )}
    </Animated.View>
  );

  return (
    <Pager
      navigationState={navigationState}
      renderScene={renderScene}
      onIndexChange={onIndexChange}
      renderTabBar={renderTabBar}
      commonOptions={commonOptions}
    />
  );
}

const styles = StyleSheet.create({
  bar: { height: 36, backgroundColor: 'transparent', elevation: 0, shadowOpacity: 0, boxShadow: 'none' },
  tabs: { paddingHorizontal: 12, alignItems: 'center' },
  tab: { width: 'auto', minHeight: 36, padding: 0 },
  indicator: { height: 2, borderRadius: 2 },
  label: { ...getFont('callToAction/cta_md_sb'), margin: 0 },
});

const commonOptions = { labelStyle: styles.label, labelAllowFontScaling: false };
