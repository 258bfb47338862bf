import { NavigationEventEmitter, type NavigationRequest } from './NavigationEventEmitter';

const navigate = (request: NavigationRequest) => NavigationEventEmitter.navigate(request);

/** Navigation for the floating views, their sheets and everything else that is no screen of the root stack. */
export const useNavigationEvent = () => ({ navigate });
