import { authRoutes } from './auth';
import { billingRoutes } from './billing';
import { categoryRoutes } from './categories';
import { channelRoutes } from './channels';
import { chatRoutes } from './chat';
import { commonRoutes } from './common';
import { homeRoutes } from './home';
import { itemRoutes } from './items';
import { logRoutes } from './logs';
import { memberRoutes } from './member';
import { ownChannelRoutes } from './ownChannels';
import { postCommentRoutes } from './postComments';
import { postRoutes } from './posts';
import { searchRoutes } from './search';
import type { Routes } from './Service';
import { streamRoutes } from './streams';
import { verificationRoutes } from './verification';
import { videoCommentRoutes } from './videoComments';
import { videoRoutes } from './videos';

/** Every area of the REST interface; a new one adds its line here. */
export const routes: Routes[] = [
  authRoutes,
  verificationRoutes,
  memberRoutes,
  ownChannelRoutes,
  commonRoutes,
  logRoutes,
  channelRoutes,
  streamRoutes,
  categoryRoutes,
  homeRoutes,
  searchRoutes,
  videoRoutes,
  videoCommentRoutes,
  postRoutes,
  postCommentRoutes,
  chatRoutes,
  billingRoutes,
  itemRoutes,
];
