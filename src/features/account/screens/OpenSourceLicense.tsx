import { FlashList } from '@shopify/flash-list';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { Text } from '@/design/Text';
import { Line } from '@/design/rows/Line';
import { TitledScreen } from '@/components/containers/TitledScreen';
import licenses from '../licenses/openSourceLicense.json';

/** One package that the application is built with. `npm run licenses` makes the list. */
interface OpenSourceLicenseEntry {
  libraryName: string;
  version: string;
  _license: string;
  _description: string;
  homepage?: string;
  author?: { name: string; email?: string; url?: string };
  repository: { type: string; url: string; directory?: string };
  _licenseContent?: string;
}

const openSourceLicense: OpenSourceLicenseEntry[] = licenses;

const License = ({ libraryName, _description, homepage = '', _licenseContent = '' }: OpenSourceLicenseEntry) => (
  <View>
    {[libraryName, _description, homepage, _licenseContent].map((text, index) => (
      <Text key={index} type="body/b_sm_r" color="label/labelSecondary">
        {text}
      </Text>
    ))}
    <Line padding="20px 0px" />
  </View>
);

export function OpenSourceLicense() {
  const { t } = useTranslation();
  return (
    <TitledScreen title={t('accountmanagement.openSourceLicenseTitle')}>
      <View style={styles.list}>
        <FlashList
          data={openSourceLicense}
          keyExtractor={({ libraryName }) => libraryName}
          renderItem={({ item }) => <License {...item} />}
          ListFooterComponent={MiniPlayerSpacer}
          contentContainerStyle={styles.content}
        />
      </View>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { padding: 16, paddingBottom: 60 },
});
