import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import type { ButtonHierarchy, ButtonSize, ButtonType } from '../buttons/Button';
import { Button } from '../buttons/Button';
import { ButtonCarouselPlay } from '../buttons/ButtonCarouselPlay';
import { ButtonChatTranslation } from '../buttons/ButtonChatTranslation';
import { ButtonCircle } from '../buttons/ButtonCircle';
import { ButtonFollow } from '../buttons/ButtonFollow';
import { ButtonText } from '../buttons/ButtonText';
import { ButtonTopDown } from '../buttons/ButtonTopDown';
import { ButtonVol } from '../buttons/ButtonVol';
import { CateButtonFollow } from '../buttons/CateButtonFollow';
import { IcoArrowRightSm, IcoGift, IcoSmile } from '../icons';
import { Section } from './Section';

const types: ButtonType[] = ['default', 'ghost', 'clear', 'sns'];
const hierarchies: ButtonHierarchy[] = ['primary', 'secondary', 'tertiary'];
const sizes: ButtonSize[] = ['56', '48', '44', '40', '32'];
const press = () => undefined;

export const Buttons = () => (
  <>
    <Section title="Button">
      {hierarchies.map((hierarchy) => (
        <View key={hierarchy} style={styles.column}>
          {types.map((type) => (
            <View key={type} style={styles.row}>
              <Button {...{ type, hierarchy }} size="48" text={`${hierarchy} ${type}`} onPress={press} />
              <Button {...{ type, hierarchy }} size="48" text="Active" isActive onPress={press} />
              <Button {...{ type, hierarchy }} size="48" text="Disabled" icon={IcoGift} disabled onPress={press} />
            </View>
          ))}
        </View>
      ))}
    </Section>
    <Section title="Sizes">
      {sizes.map((size) => (
        <View key={size} style={styles.column}>
          <Button size={size} text={`Size ${size}`} icon={IcoGift} onPress={press} />
          <Button
            type="ghost"
            size={size}
            text="On the right"
            icon={IcoArrowRightSm}
            iconLocation="right"
            onPress={press}
          />
          <View style={styles.row}>
            <Button size={size} icon={IcoGift} aria-label="Gift" onPress={press} />
            <Button type="ghost" size={size} icon={IcoGift} aria-label="Gift" rounded={false} onPress={press} />
          </View>
        </View>
      ))}
    </Section>
    <Section title="ButtonCircle">
      {hierarchies.map((hierarchy) => (
        <View key={hierarchy} style={styles.row}>
          <ButtonCircle hierarchy={hierarchy} icon={IcoSmile} onPress={press} />
          <ButtonCircle hierarchy={hierarchy} icon={IcoSmile} size="44" disabled onPress={press} />
          <ButtonCircle hierarchy={hierarchy} icon={IcoSmile} type="clear" size="40" onPress={press} />
        </View>
      ))}
      <ButtonCircle
        icon={IcoSmile}
        bgColor="red/red500"
        iconColor="fill/fillFixedLight"
        size="48"
        shadow
        onPress={press}
      />
      <ButtonCircle type="filled" size="56" onPress={press} />
    </Section>
    <Section title="ButtonFollow, CateButtonFollow">
      {(['32', '40', '44'] as const).map((size) => (
        <View key={size} style={styles.row}>
          <ButtonFollow size={size} onPress={press} />
          <ButtonFollow size={size} isFollow onPress={press} />
          <ButtonFollow size={size} isFollow textType="remove" onPress={press} />
          <ButtonFollow size={size} type="narrowPlace" onPress={press} />
        </View>
      ))}
      <CateButtonFollow onPress={press} />
      <CateButtonFollow follow onPress={press} />
    </Section>
    <Section title="ButtonText, ButtonTopDown, ButtonCarouselPlay, ButtonVol, ButtonChatTranslation">
      {(['link', 'primary', 'secondary', 'tertiary'] as const).map((hierarchy) => (
        <ButtonText key={hierarchy} hierarchy={hierarchy} text="See all" icon={IcoArrowRightSm} onPress={press} />
      ))}
      <ButtonText size="sm" text="Disabled" disabled onPress={press} />
      <ButtonTopDown onPress={press} />
      <ButtonTopDown type="down" size="48" onPress={press} />
      <ButtonCarouselPlay onPress={press} />
      <ButtonCarouselPlay play onPress={press} />
      <ButtonVol />
      <ButtonVol size="32" volumeActive />
      <ButtonVol volSlider />
      <View style={styles.chat}>
        <Text color="label/labelSecondary" numberOfLines={1}>
          A message that goes on under the button
        </Text>
        <View style={styles.translation}>
          <ButtonChatTranslation onPress={press} />
        </View>
      </View>
    </Section>
  </>
);

const styles = StyleSheet.create({
  column: { gap: 8, marginRight: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  chat: { width: 240, height: 32, justifyContent: 'center' },
  translation: { position: 'absolute', top: 0, right: 0, bottom: 0 },
});
