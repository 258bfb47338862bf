import type { ReactNode } from 'react';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { FormScroll } from '@/components/containers/FormScroll';
import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import { Loading } from '@/design/Loading';
import { useStackNavigation } from '@/navigation/useStackNavigation';

interface Props {
  title: string;
  /** Covers the form while its answer is on the way. */
  isPending?: boolean;
  children: ReactNode;
}

/** The frame of the forms around a member's address and password. */
export function AuthForm({ title, isPending = false, children }: Props) {
  const { goBack } = useStackNavigation();
  return (
    <BasicContainer bottomInset={false}>
      <NavigationBarModal title={title} onBackClick={goBack} />
      <FormScroll>{children}</FormScroll>
      {isPending && <Loading type="full" />}
    </BasicContainer>
  );
}
