import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import * as icons from '../icons';
import { Text } from '../Text';
import { Section } from './Section';

const sizes: Partial<Record<keyof typeof icons, { width: number; height: number }>> = {
  IcoBrandLogo: { width: 80, height: 27 },
  IcoBrandLogoLight: { width: 80, height: 27 },
  IcoCharacterEmptyBox: { width: 96, height: 96 },
  IcoCharacterGem: { width: 96, height: 96 },
  IcoEmptyCharacter: { width: 96, height: 96 },
};

const names = Object.keys(icons) as (keyof typeof icons)[];

export const Icons = () => (
  <Section title="Icons">
    {names.map((name) => (
      <View key={name} style={styles.icon}>
        <View style={styles.drawing}>
          <Icon icon={icons[name]} {...sizes[name]} />
        </View>
        <Text type="caption/cp_xs_r" color="label/labelTertiary" style={styles.name} numberOfLines={1}>
          {name.replace(/^Icon?(?=[A-Z])/, '')}
        </Text>
      </View>
    ))}
  </Section>
);

const styles = StyleSheet.create({
  icon: { width: 84, alignItems: 'center', gap: 4 },
  drawing: { minHeight: 32, justifyContent: 'center' },
  name: { fontSize: 9, lineHeight: 12 },
});
