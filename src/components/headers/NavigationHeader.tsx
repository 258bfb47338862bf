import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { PressArea } from '@/design/buttons/PressArea';
import { IcoBrandLogo, IcoClose } from '@/design/icons';
import { DirectRoutes } from '@/navigation/routes';
import { useNavigationClose } from '@/navigation/useNavigationClose';
import { useStackNavigation } from '@/navigation/useStackNavigation';

interface NavigationHeaderProps {
  leftButton?: ReactNode;
  logo?: boolean;
  /** Shows a close button, which leads to the home tab. */
  rightButton?: boolean;
}

export function NavigationHeader({ leftButton, logo = false, rightButton = false }: NavigationHeaderProps) {
  const { navigation } = useStackNavigation();
  const { onNavigationClose } = useNavigationClose();
  return (
    <View style={styles.bar}>
      <PressArea spokenName="Back" onPress={() => navigation.goBack()} style={styles.button}>
        {leftButton}
      </PressArea>
      {logo && <Icon icon={IcoBrandLogo} width={57} height={28} />}
      {rightButton && (
        <PressArea spokenName="Close" onPress={() => onNavigationClose(DirectRoutes.HOME_TAB)} style={styles.button}>
          <Icon icon={IcoClose} size={20} />
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: '100%',
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
