import { useState } from 'react';
import type { ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { TabProps } from './Tab';
import { Tab } from './Tab';

interface TabEntry {
  key: string;
  title: string;
  content: ReactNode;
}

interface TabViewProps extends Omit<ViewProps, 'children'>, Pick<TabProps, 'typeTextTitle' | 'titleStyle'> {
  tabs?: TabEntry[];
  onChangeTab?: (key: string) => void;
  tabActiveStyle?: StyleProp<ViewStyle>;
  tabInactiveStyle?: StyleProp<ViewStyle>;
  tabViewStyle?: StyleProp<ViewStyle>;
}

/** Keeps the selection itself and shows the selected tab's content alone. */
export function TabView({
  tabs = [],
  onChangeTab,
  tabActiveStyle,
  tabInactiveStyle,
  typeTextTitle,
  titleStyle,
  tabViewStyle,
  style,
  ...rest
}: TabViewProps) {
  const [selected, setSelected] = useState(0);
  return (
    <View {...rest} style={[styles.view, style]}>
      <View role="tablist" style={[styles.tabs, tabViewStyle]}>
        {tabs.map(({ key, title }, index) => (
          <Tab
            key={key}
            title={title}
            isActive={index === selected}
            style={index === selected ? tabActiveStyle : tabInactiveStyle}
            typeTextTitle={typeTextTitle}
            titleStyle={titleStyle}
            onPress={() => {
              setSelected(index);
              onChangeTab?.(key);
            }}
          />
        ))}
      </View>
      <View>{tabs[selected]?.content}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { paddingHorizontal: 12 },
  tabs: { flexDirection: 'row', gap: 12 },
});
