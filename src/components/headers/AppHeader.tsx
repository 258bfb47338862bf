import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/design/buttons/PressArea';
import { IcoAddLive, IcoSearch } from '@/design/icons';
import { useTheme } from '@/design/useTheme';
import { BrandLogo } from './BrandLogo';
import { IconButton } from './IconButton';

interface AppHeaderProps extends ViewProps {
  onClickLogo?: () => void;
  onClickSearch?: () => void;
  onClickBroadcast?: () => void;
}

export function AppHeader({ onClickLogo, onClickSearch, onClickBroadcast, style, ...rest }: AppHeaderProps) {
  const { theme } = useTheme();
  return (
    <View {...rest} style={[styles.bar, { backgroundColor: theme['background/bgSecondary'] }, style]}>
      <PressArea aria-label="KIVO" onPress={onClickLogo} style={styles.logo}>
        <BrandLogo />
      </PressArea>
      <IconButton icon={IcoSearch} spokenName="Search" onPress={() => onClickSearch?.()} style={styles.search} />
      <IconButton icon={IcoAddLive} spokenName="Go live" onPress={() => onClickBroadcast?.()} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%', flexDirection: 'row', alignItems: 'center', padding: 4, paddingLeft: 12 },
  logo: { flex: 1 },
  search: { marginRight: 4 },
});
