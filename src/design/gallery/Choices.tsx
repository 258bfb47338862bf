import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '../choices/Checkbox';
import { RadioText } from '../choices/RadioText';
import { SelectListItem } from '../choices/SelectListItem';
import { SwitchToggle } from '../choices/SwitchToggle';
import { Chip } from '../chips/Chip';
import { ChipFilter } from '../chips/ChipFilter';
import { DropdownMenu } from '../chips/DropdownMenu';
import { DropdownMenuInput } from '../chips/DropdownMenuInput';
import { Section } from './Section';

const press = () => undefined;

function Choice() {
  const [checked, setChecked] = useState('square line circle'.split(' '));
  const [chosen, setChosen] = useState('Newest');
  const [isOn, setIsOn] = useState(true);
  const toggle = (name: string, value: boolean) =>
    setChecked(value ? [...checked, name] : checked.filter((other) => other !== name));
  return (
    <>
      {(['square', 'line', 'circle'] as const).map((type) => (
        <View key={type} style={styles.row}>
          <Checkbox type={type} name={type} value={checked.includes(type)} onPress={toggle} aria-label={type} />
          <Checkbox type={type} onPress={press} aria-label={`No ${type}`} />
          <Checkbox type={type} value disabled onPress={press} aria-label={`Disabled ${type}`} />
        </View>
      ))}
      <View style={styles.column}>
        {['Newest', 'Oldest', 'Disabled'].map((name) => (
          <RadioText
            key={name}
            name={name}
            displayName={name}
            value={chosen === name}
            disabled={name === 'Disabled'}
            onPress={setChosen}
          />
        ))}
      </View>
      <View style={styles.list}>
        {['Newest', 'Oldest'].map((name) => (
          <SelectListItem key={name} name={name} isRadioIcon selected={chosen === name} onSelect={setChosen} />
        ))}
        <SelectListItem
          name="square"
          title="A choice whose text is longer than the row is wide"
          selected={checked.includes('square')}
          onSelect={toggle}
        />
      </View>
      <SwitchToggle value={isOn} onChange={setIsOn} />
      <SwitchToggle value={!isOn} onChange={(value) => setIsOn(!value)} />
      <SwitchToggle value disabled />
    </>
  );
}

export const Choices = () => (
  <>
    <Section title="Checkbox, Radio, SelectListItem, SwitchToggle">
      <Choice />
    </Section>
    <Section title="Chip, ChipFilter, DropdownMenu, DropdownMenuInput">
      {(['24', '32', '40'] as const).map((size) => (
        <View key={size} style={styles.row}>
          <Chip size={size} text="English" onPress={press} />
          <Chip size={size} text="Chosen" isActive hierarchy="secondary" onPress={press} />
          <Chip size={size} text="Accent" type="accent" />
        </View>
      ))}
      {(['primary', 'secondary'] as const).map((hierarchy) => (
        <View key={hierarchy} style={styles.row}>
          <ChipFilter hierarchy={hierarchy} text="Recent" isActive onPress={press} />
          <ChipFilter hierarchy={hierarchy} text="Popular" size="sm" onPress={press} />
        </View>
      ))}
      <DropdownMenu type="fill" value="Language" badge="2" onPress={press} />
      <DropdownMenu value="Recent" onPress={press} />
      <DropdownMenuInput value="Games" showBadge badgeValue={3} onPress={press} style={styles.input} />
      <DropdownMenuInput
        value=""
        placeholder="Category"
        size="48"
        type="tertiary"
        onPress={press}
        style={styles.input}
      />
    </Section>
  </>
);

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  list: { width: 280 },
  input: { width: 200 },
});
