interface DeviceLocale {
  /** Such as "en-US". */
  languageTag: string;
  /** Such as "US"; empty when the device names a language without a country. */
  countryCode: string;
}

/** The device's languages, the most wanted first; never empty. */
export type GetLocales = () => DeviceLocale[];

/** Tells in which language the texts are: the shapes of Chinese characters and the voice of a reader depend on it. */
export type SetTextLanguage = (languageTag: string) => void;
