import type { ReactNode } from 'react';
import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { BasicContainer } from './BasicContainer';

interface TitledScreenProps {
  title: string;
  bottomInset?: boolean;
  children?: ReactNode;
}

/** The frame of most screens for settings and editing: a title, the way back, and the rest of the window. */
export function TitledScreen({ title, bottomInset, children }: TitledScreenProps) {
  const { goBack } = useStackNavigation();
  return (
    <BasicContainer bottomInset={bottomInset}>
      <NavigationBarModal title={title} onBackClick={goBack} />
      {children}
    </BasicContainer>
  );
}
