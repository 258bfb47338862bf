import type { ReactNode } from 'react';
import { FormScroll } from '@/components/containers/FormScroll';

/** What a page of the account tells and asks below its title. */
export const AccountManagementGroup = ({ children }: { children: ReactNode }) => <FormScroll>{children}</FormScroll>;
