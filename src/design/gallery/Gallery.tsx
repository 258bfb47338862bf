import { View } from 'react-native';
import { Icon } from '../Icon';
import * as icons from '../icons';
import { Text } from '../Text';
import { useTheme } from '../useTheme';

export function Gallery() {
  const { theme } = useTheme();
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', backgroundColor: theme['background/bgPrimary'], padding: 20 }}>
      {Object.entries(icons).map(([name, icon]) => (
        <View key={name} style={{ width: 100, alignItems: 'center', paddingVertical: 10, gap: 6 }}>
          <Icon icon={icon} color="fill/fillPrimary" size={32} />
          <Text type="caption/cp_xs_r" color="label/labelTertiary" style={{ fontSize: 9 }} numberOfLines={1}>
            {name.replace(/^Ico/, '')}
          </Text>
        </View>
      ))}
    </View>
  );
}
