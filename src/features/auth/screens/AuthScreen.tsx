import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import { TitleGroup } from '@/components/headers/TitleGroup';
import { Column } from '@/design/Column';
import { Button } from '@/design/buttons/Button';
import { DirectRoutes } from '@/navigation/routes';
import { useNavigationStore } from '@/navigation/useNavigationStore';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAuthStore } from '@/stores/useAuthStore';
import { usePipStore } from '@/stores/usePipStore';
import { LinkRow } from '../components/LinkRow';

/** The one entry to signing in. Whoever leaves it without doing so no longer wants what led there. */
function useHubVisit() {
  useEffect(() => {
    useAuthStore.getState().resetAuthStore();
    return () => {
      useNavigationStore.getState().resetSuccessAuthStore();
      usePipStore.getState().setIsCustomPip(true);
    };
  }, []);
}

export function AuthScreen() {
  const { t } = useTranslation();
  const { navigation, goBack } = useStackNavigation();
  useHubVisit();

  return (
    <BasicContainer>
      <NavigationBarModal
        title={t('membership.titleLoginHub')}
        showBackIcon={false}
        showCloseIcon
        onBackClick={goBack}
      />
      <Column style={styles.body} gap={48}>
        <TitleGroup
          isIcon
          onPressLogo={() => navigation.navigate(DirectRoutes.HOME_TAB, { screen: DirectRoutes.HOME })}
        />
        <Column gap={12}>
          <Button
            type="ghost"
            size="48"
            width="100%"
            text={t('membership.emailLogin')}
            onPress={() => navigation.navigate(DirectRoutes.AUTH_SUBMIT)}
          />
          <LinkRow
            hint={t('membership.signUpHint')}
            link={t('membership.signUpNow')}
            onPress={() => navigation.navigate(DirectRoutes.BIRTH)}
          />
        </Column>
      </Column>
    </BasicContainer>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: 16, paddingTop: 48 } });
