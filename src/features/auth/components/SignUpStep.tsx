import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import { Text } from '@/design/Text';
import { useStackNavigation } from '@/navigation/useStackNavigation';

interface Props {
  heading: string;
  children: ReactNode;
}

/** The frame of the steps of a sign-up that ask for one thing each. */
export function SignUpStep({ heading, children }: Props) {
  const { t } = useTranslation();
  const { goBack } = useStackNavigation();
  return (
    <BasicContainer bottomInset={false}>
      <NavigationBarModal title={t('membership.titleSignUp')} onBackClick={goBack} />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.body}
      >
        <Text role="heading" type="heading/h_lg_b" color="label/labelPrimary">
          {heading}
        </Text>
        {children}
      </ScrollView>
    </BasicContainer>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: 16, paddingVertical: 24, gap: 16 } });
