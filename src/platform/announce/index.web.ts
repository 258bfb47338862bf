/** A page says by itself what appears in a live region, or with the role "alert". */
export const announce = (_text: string) => undefined;

/** The props of a view whose new texts are said. The view must be there before its first text. */
export const liveRegion: object = { 'aria-live': 'polite' };
