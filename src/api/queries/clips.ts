import { ClipApi } from '../endpoints/ClipApi';
import { createMutation } from './createMutation';

export const useSaveClip = createMutation(ClipApi.save);
