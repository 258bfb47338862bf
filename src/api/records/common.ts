export interface GeoIpInfo {
  countryCode: string;
}

export interface VersionPolicy {
  /** This version may still run. */
  isActive: boolean;
  iosLink?: string;
  androidLink?: string;
  /** Gem purchases are offered. */
  isInAppPayments: boolean;
}

/** A language or a region by its code, such as "en-US" or "GLOBAL". */
export interface LocaleCode {
  code: string;
}

export interface BroadcastLanguage {
  idx: number;
  koreanName: string;
  englishName: string;
  nativeName: string;
  /** The language as a tag on cards. */
  hashtag: string;
  code: string;
}
