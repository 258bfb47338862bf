import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppHeader } from '@/components/headers/AppHeader';
import { MenuPopupHeader } from '@/components/headers/MenuPopupHeader';
import { NavigationBarInput } from '@/components/headers/NavigationBarInput';
import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { TitleGroup } from '@/components/headers/TitleGroup';
import { TitleSection } from '@/components/headers/TitleSection';
import { Text } from '@/design/Text';

export default function Headers() {
  const [searches, setSearches] = useState<string[]>([]);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <AppHeader />
      <NavigationBarModal title="A title far too long for one line of a phone" showSearchIcon showShare showMoreIcon />
      <NavigationBarModal title="No back button" showBackIcon={false} showCloseIcon />
      <NavigationBarModal type="logo" title="Not shown" showCloseIcon />
      <NavigationBarInput onSubmitInput={(text) => setSearches((earlier) => [...earlier, text])} />
      <Text color="label/labelPrimary">{`Searches: ${searches.join('|')}`}</Text>
      <NavigationHeader logo rightButton />
      <MenuPopupHeader title="Ranking" />
      <TitleSection title="Live now" margin />
      <TitleSection title="Popular videos of this week and the one before" size="md" margin />
      <TitleGroup isIcon title="Welcome back" description="Sign in to chat\nand to follow." />
      <TitleGroup isIcon type="IconTitle" title="Account blocked" />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });
