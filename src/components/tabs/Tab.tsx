import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { PressArea } from '@/design/buttons/PressArea';
import type { TypographyKey } from '@/design/tokens';
import { useTheme } from '@/design/useTheme';

export interface TabProps {
  title?: string;
  isActive?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  typeTextTitle?: TypographyKey;
  titleStyle?: StyleProp<TextStyle>;
}

export function Tab({
  title,
  isActive = false,
  onPress,
  style,
  typeTextTitle = 'callToAction/cta_md_sb',
  titleStyle,
}: TabProps) {
  const { theme } = useTheme();
  return (
    <PressArea role="tab" aria-selected={isActive} onPress={() => onPress?.()}>
      {({ pressed }) => (
        <View
          style={[
            styles.tab,
            { borderBottomColor: isActive ? theme['fill/fillPrimary'] : 'transparent' },
            pressed && styles.pressed,
            style,
          ]}
        >
          <Text
            type={typeTextTitle}
            color={isActive ? 'label/labelPrimary' : 'label/labelQuaternary'}
            style={titleStyle}
          >
            {title}
          </Text>
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  tab: { height: 36, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4, borderBottomWidth: 2 },
  pressed: { opacity: 0.2 },
});
