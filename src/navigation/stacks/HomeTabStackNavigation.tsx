import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import {
  IcoCategory,
  IcoFillCategory,
  IcoFillHome,
  IcoFillLive,
  IcoFillVod,
  IcoHome,
  IcoLive,
  IcoLogin,
  IcoLoginFill,
  IcoVod,
} from '@/design/icons';
import type { Drawing } from '@/design/icons/drawing';
import { useTheme } from '@/design/useTheme';
import { HomeScreen } from '@/features/browse/screens/HomeScreen';
import { IsIos } from '@/platform/system';
import { useInsets } from '@/stores/useDeviceStyleStore';
import type { TabParams } from '../params';
import { DirectRoutes } from '../routes';
import { ComingScreen } from './ComingScreen';
import { tabLayout } from './screenLayout';
import { TabItem } from './TabItem';

interface TabScreen {
  component: ComponentType;
  label: string;
  icon: Drawing;
  focusedIcon: Drawing;
}

const { HOME, LIVE_LIST, VOD, CATEGORY, MYINFO } = DirectRoutes;

const tabs: Record<keyof TabParams, TabScreen> = {
  [HOME]: { component: HomeScreen, label: 'Home', icon: IcoHome, focusedIcon: IcoFillHome },
  [LIVE_LIST]: { component: ComingScreen, label: 'Live', icon: IcoLive, focusedIcon: IcoFillLive },
  [VOD]: { component: ComingScreen, label: 'Video', icon: IcoVod, focusedIcon: IcoFillVod },
  [CATEGORY]: { component: ComingScreen, label: 'Category', icon: IcoCategory, focusedIcon: IcoFillCategory },
  [MYINFO]: { component: ComingScreen, label: 'My', icon: IcoLogin, focusedIcon: IcoLoginFill },
};

const Tab = createBottomTabNavigator<TabParams>();

/** Keeps the screens below the status bar on iOS; on Android every screen sees to that itself. */
function Header() {
  const { theme } = useTheme();
  const { top } = useInsets();
  return <View style={{ height: top, backgroundColor: theme['background/bgSecondary'] }} />;
}

export function HomeTabStackNavigation() {
  const { theme } = useTheme();
  const { bottom } = useInsets();

  return (
    <Tab.Navigator
      screenLayout={tabLayout}
      screenOptions={{
        header: () => <Header />,
        headerShown: IsIos,
        sceneStyle: { backgroundColor: theme['background/bgSecondary'] },
        tabBarHideOnKeyboard: true,
        tabBarShowLabel: false,
        tabBarStyle: {
          height: 56 + bottom,
          paddingHorizontal: 12,
          paddingBottom: bottom,
          borderTopWidth: 0,
          backgroundColor: theme['container/ctnBgQuaternary'],
        },
        tabBarItemStyle: { maxWidth: 80, marginHorizontal: 'auto', alignItems: 'center', justifyContent: 'center' },
        tabBarIconStyle: { width: 62, height: '100%' },
      }}
    >
      {Object.entries(tabs).map(([name, { component, label, icon, focusedIcon }]) => (
        <Tab.Screen
          key={name}
          name={name as keyof TabParams}
          component={component}
          options={{
            tabBarAccessibilityLabel: label,
            tabBarIcon: ({ focused }) => (
              <TabItem label={label} icon={focused ? focusedIcon : icon} focused={focused} isMember={name === MYINFO} />
            ),
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
