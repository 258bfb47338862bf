import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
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
import type { TabRoute } from '../routes';
import { DirectRoutes, tabRoutes } from '../routes';
import { tabLayout } from './screenLayout';
import { getScreen } from './screens';
import { TabItem } from './TabItem';

interface TabLook {
  label: string;
  icon: Drawing;
  focusedIcon: Drawing;
}

const { HOME, LIVE_LIST, VOD, CATEGORY, MYINFO } = DirectRoutes;

const looks: Record<TabRoute, TabLook> = {
  [HOME]: { label: 'Home', icon: IcoHome, focusedIcon: IcoFillHome },
  [LIVE_LIST]: { label: 'Live', icon: IcoLive, focusedIcon: IcoFillLive },
  [VOD]: { label: 'Video', icon: IcoVod, focusedIcon: IcoFillVod },
  [CATEGORY]: { label: 'Category', icon: IcoCategory, focusedIcon: IcoFillCategory },
  [MYINFO]: { label: 'My', icon: IcoLogin, focusedIcon: IcoLoginFill },
};

/** The start shows Home, so its code comes with the start, and that of the other tabs later. */
const getTab = (name: TabRoute) => (name === HOME ? HomeScreen : getScreen(name).component);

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
      {tabRoutes.map((name) => {
        const { label, icon, focusedIcon } = looks[name];
        return (
          <Tab.Screen
            key={name}
            name={name}
            component={getTab(name)}
            options={{
              tabBarAccessibilityLabel: label,
              tabBarIcon: ({ focused }) => (
                <TabItem
                  label={label}
                  icon={focused ? focusedIcon : icon}
                  focused={focused}
                  isMember={name === MYINFO}
                />
              ),
            }}
          />
        );
      })}
    </Tab.Navigator>
  );
}
