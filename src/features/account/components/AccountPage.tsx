import type { ReactNode } from 'react';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import { useStackNavigation } from '@/navigation/useStackNavigation';

interface AccountPageProps {
  title: string;
  bottomInset?: boolean;
  children?: ReactNode;
}

/** The frame of the screens behind the My tab: a title, the way back, and the rest of the window. */
export function AccountPage({ title, bottomInset, children }: AccountPageProps) {
  const { goBack } = useStackNavigation();
  return (
    <BasicContainer bottomInset={bottomInset}>
      <NavigationBarModal title={title} onBackClick={goBack} />
      {children}
    </BasicContainer>
  );
}
