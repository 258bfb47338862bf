import { ScrollView, StyleSheet } from 'react-native';
import { BasicTemplate } from '@/components/containers/BasicTemplate';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import { TitleGroup } from '@/components/headers/TitleGroup';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import type { ButtonHierarchy } from '@/design/buttons/Button';
import { Button } from '@/design/buttons/Button';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useProviderIcon } from '../useProviderIcon';
import { maskEmail } from '../maskEmail';

interface Props {
  /** Whose account it is. */
  email?: string;
  socialPlatform?: string;
  title: string;
  lines: string[];
  button: { text: string; hierarchy: ButtonHierarchy; onPress: () => void };
  onPressLogo?: () => void;
}

/** Tells what stands in the way of a sign-in, and offers one way on. */
export function AccountNotice({ email, socialPlatform, title, lines, button, onPressLogo }: Props) {
  const { goBack } = useStackNavigation();
  const icon = useProviderIcon(socialPlatform);
  return (
    <BasicTemplate>
      <NavigationBarModal showBackIcon={false} showCloseIcon onBackClick={goBack} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.body}>
        <TitleGroup isIcon title={title} description={lines.join('\n')} onPressLogo={onPressLogo} />
        <Row alignItems="center" justifyContent="center" gap={8}>
          {icon && <Icon icon={icon} size={24} />}
          <Text type="body/b_md_r" color="label/labelPrimary" style={styles.email}>
            {maskEmail(email)}
          </Text>
        </Row>
        <Button size="48" width="100%" {...button} />
        <MiniPlayerSpacer />
      </ScrollView>
    </BasicTemplate>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 16, paddingVertical: 24, gap: 32 },
  email: { flexShrink: 1 },
});
