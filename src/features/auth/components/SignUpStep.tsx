import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Text } from '@/design/Text';
import { AuthForm } from './AuthForm';

interface Props {
  heading: string;
  children: ReactNode;
}

/** The frame of the steps of a sign-up that ask for one thing each. */
export function SignUpStep({ heading, children }: Props) {
  const { t } = useTranslation();
  return (
    <AuthForm title={t('membership.titleSignUp')}>
      <Text role="heading" type="heading/h_lg_b" color="label/labelPrimary">
        {heading}
      </Text>
      {children}
    </AuthForm>
  );
}
