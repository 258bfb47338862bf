import { Auth } from '@/api/endpoints/Auth';
import { createMutation } from '@/api/queries/createMutation';

/** Tells the server alone. Leaving the account on this device as well is `useLogout` of the account. */
export const useSignOutMutation = createMutation(() => Auth.signOut());
