import { Auth } from '@/api/endpoints/Auth';
import { createMutation } from '@/api/queries/createMutation';

/** Tells the server alone. `useLogout` ends the session on this device as well. */
export const useSignOutMutation = createMutation(() => Auth.signOut());
