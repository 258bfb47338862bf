import type { SocialPlatformLink } from '@/api/records/channel';
import { IcoEtc, IcoFacebookLight, IcoInstagram, IcoX, IcoYoutube } from '@/design/icons';
import type { Drawing } from '@/design/icons/drawing';
import { settings } from '@/platform/settings';

interface SocialLink {
  key: SocialPlatformLink;
  /** The platform's name in texts. */
  title: string;
  /** What every address there begins with. */
  url: string;
  icon: Drawing;
}

/** Where a channel may have a link, in the order in which they are shown. */
export const SOCIAL_LINKS: SocialLink[] = [
  { key: 'YOUTUBE', title: 'Youtube', url: settings.YOUTUBE_URL, icon: IcoYoutube },
  { key: 'FACEBOOK', title: 'Facebook', url: settings.FACEBOOK_URL, icon: IcoFacebookLight },
  { key: 'INSTAGRAM', title: 'Instagram', url: settings.INSTAGRAM_URL, icon: IcoInstagram },
  { key: 'X', title: 'X', url: settings.X_URL, icon: IcoX },
  { key: 'OTHER', title: 'other', url: 'https://', icon: IcoEtc },
];
