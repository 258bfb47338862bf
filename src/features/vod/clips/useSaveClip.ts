import { ClipApi } from '@/api/endpoints/ClipApi';
import { createMutation } from '@/api/queries/createMutation';

export const useSaveClip = createMutation(ClipApi.save);
